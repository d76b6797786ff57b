/** On phones the system itself follows the fingers that turn tabs and refresh lists. */
export const followLostTouches = () => () => undefined;
