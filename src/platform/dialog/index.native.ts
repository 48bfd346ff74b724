// biome-ignore lint/style/noRestrictedImports: the rest of the app uses this module instead of `Alert`
import { Alert } from 'react-native';
import type { Dialog } from './types';

export const dialog: Dialog = { alert: (title, message, buttons) => Alert.alert(title, message, buttons) };
