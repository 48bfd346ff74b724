import '@/platform/gestureRoot';
import 'react-native-get-random-values';
// Installs the loader for code chunks first, because the start loads the Thai texts as a chunk.
import 'expo';
import { showInPhoneFrame } from '@/platform/phoneFrame';
import { start } from './start';

if (!showInPhoneFrame()) start();
