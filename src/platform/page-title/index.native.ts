/** Phones have no page title. */
export const showPageTitle = (_title: string) => () => undefined;
