/** The sample back end listens one port above the page that serves the app. */
export const sampleOrigin: string = `${location.protocol}//${location.hostname}:${Number(location.port) + 1}`;
