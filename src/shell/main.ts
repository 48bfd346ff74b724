import '@/platform/gestureRoot';
import 'react-native-get-random-values';
// Installs the loader of chunks, which the start needs for the Thai texts before anything else of Expo is used.
import 'expo';
import { showInPhoneFrame } from '@/platform/phoneFrame';
import { start } from './start';

if (!showInPhoneFrame()) start();
