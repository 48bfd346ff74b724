import Constants from 'expo-constants';

const [host, port] = (Constants.expoConfig?.hostUri ?? 'localhost:8081').split(':');

/** The sample back end listens one port above the bundler, on the developer's machine. */
export const sampleOrigin: string = `http://${host}:${Number(port) + 1}`;
