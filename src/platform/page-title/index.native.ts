/** Phones have none. */
export const showPageTitle = (_title: string) => () => undefined;
