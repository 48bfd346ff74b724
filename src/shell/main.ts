import '@/platform/gestureRoot';
import 'react-native-get-random-values';
// Installs the loader for code chunks. The start needs this loader for the Thai texts, before any other module imports `expo`.
import 'expo';
import { showInPhoneFrame } from '@/platform/phoneFrame';
import { start } from './start';

if (!showInPhoneFrame()) start();
