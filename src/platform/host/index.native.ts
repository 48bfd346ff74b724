import { TurboModuleRegistry } from 'react-native';

// Finds the host of the developer's computer. A development build knows it only from the URL of its JavaScript bundle.
const bundle = TurboModuleRegistry.get('SourceCode')?.getConstants?.() as { scriptURL?: string } | undefined;
const [, host = 'localhost', port = '8081'] = bundle?.scriptURL?.match(/^https?:\/\/([^/]+):(\d+)\//) ?? [];

/** The URL of the sample back end. Its port is the bundler's port plus 1. */
export const sampleOrigin: string = `http://${host}:${Number(port) + 1}`;
