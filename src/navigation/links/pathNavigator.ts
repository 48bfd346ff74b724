/** Opens an in-app path with its query, and tells whether the path table holds it. */
export type PathNavigator = (path: string) => boolean;

let pathNavigator: PathNavigator | undefined;

export function setPathNavigator(navigator: PathNavigator | undefined) {
  pathNavigator = navigator;
}

/** Nothing until the navigation container has mounted. */
export const getNavigateUsingInAppPath = () => pathNavigator;
