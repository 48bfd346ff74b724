/** Opens an in-app path with its query. Returns whether the path exists. */
export type PathNavigator = (path: string) => boolean;

let pathNavigator: PathNavigator | undefined;

export function setPathNavigator(navigator: PathNavigator | undefined) {
  pathNavigator = navigator;
}

/** Returns undefined until the navigation container has mounted. */
export const getNavigateUsingInAppPath = () => pathNavigator;

/** Opens the in-app path that was made from a link. Returns whether the app has a screen for it. */
export const openInAppPath = (path?: string | null): boolean =>
  // The path "/category" without a query opens nothing, because links to ordinary web pages are converted to this path.
  Boolean(path && path !== '/category' && pathNavigator?.(path));
