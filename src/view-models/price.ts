/** "$1,200.50": a comma between groups of three digits before the point. */
export const withThousands = (price: string) =>
  price.replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));
