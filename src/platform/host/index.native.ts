import { TurboModuleRegistry } from 'react-native';

// The host of the developer's computer. A development build finds it only in the URL from which it loaded its JavaScript
// bundle.
const bundle = TurboModuleRegistry.get('SourceCode')?.getConstants?.() as { scriptURL?: string } | undefined;
const [, host = 'localhost', port = '8081'] = bundle?.scriptURL?.match(/^https?:\/\/([^/]+):(\d+)\//) ?? [];

/** The sample back end uses the port after the bundler's port. */
export const sampleOrigin: string = `http://${host}:${Number(port) + 1}`;
