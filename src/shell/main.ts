import '@/platform/gestureRoot';
import 'react-native-get-random-values';
import { showInPhoneFrame } from '@/platform/phoneFrame';
import { start } from './start';

if (!showInPhoneFrame()) start();
