/** The URL of the sample back end. Its port is this page's port plus 1. */
export const sampleOrigin: string = `${location.protocol}//${location.hostname}:${Number(location.port) + 1}`;
