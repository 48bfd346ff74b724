import { TurboModuleRegistry } from 'react-native';

// Finds the host of the developer's computer in the URL of the JavaScript bundle. A development build has no other way to find
// the host.
const bundle = TurboModuleRegistry.get('SourceCode')?.getConstants?.() as { scriptURL?: string } | undefined;
const [, host = 'localhost', port = '8081'] = bundle?.scriptURL?.match(/^https?:\/\/([^/]+):(\d+)\//) ?? [];

/** The URL of the sample back end. Its port is the bundler's port plus 1. */
export const sampleOrigin: string = `http://${host}:${Number(port) + 1}`;
