/** The navigators follow a phone's own way back by themselves. */
export function followWayBack(_goBack: () => boolean) {}
