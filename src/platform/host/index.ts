/** The sample back end uses the port after the port of this page. */
export const sampleOrigin: string = `${location.protocol}//${location.hostname}:${Number(location.port) + 1}`;
