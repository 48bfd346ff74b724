import '@/platform/gestureRoot';
import 'react-native-get-random-values';
// Installs the loader for code chunks. The start needs it to load the Thai texts, before any other module would import `expo`.
import 'expo';
import { showInPhoneFrame } from '@/platform/phoneFrame';
import { start } from './start';

if (!showInPhoneFrame()) start();
