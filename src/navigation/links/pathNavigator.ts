/** Opens an in-app path with its query, and tells whether the path table holds it. */
export type PathNavigator = (path: string) => boolean;

let pathNavigator: PathNavigator | undefined;

export function setPathNavigator(navigator: PathNavigator | undefined) {
  pathNavigator = navigator;
}

/** Nothing until the navigation container has mounted. */
export const getNavigateUsingInAppPath = () => pathNavigator;

/** Opens what a link's text stands for, and tells whether the app has a screen for it. */
export const openInAppPath = (path?: string | null): boolean =>
  // A bare "/category" is what every ordinary web address comes out as.
  Boolean(path && path !== '/category' && pathNavigator?.(path));
