import { TurboModuleRegistry } from 'react-native';

// A development build knows the developer's machine only as the place that its bundle came from.
const bundle = TurboModuleRegistry.get('SourceCode')?.getConstants?.() as { scriptURL?: string } | undefined;
const [, host = 'localhost', port = '8081'] = bundle?.scriptURL?.match(/^https?:\/\/([^/]+):(\d+)\//) ?? [];

/** The sample back end listens one port above the bundler. */
export const sampleOrigin: string = `http://${host}:${Number(port) + 1}`;
