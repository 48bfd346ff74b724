import '@/platform/gestureRoot';
import 'react-native-get-random-values';
// This import installs the loader for code chunks, which the start needs to load the Thai texts. So it must come first.
import 'expo';
import { showInPhoneFrame } from '@/platform/phoneFrame';
import { start } from './start';

if (!showInPhoneFrame()) start();
