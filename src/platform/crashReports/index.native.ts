import { getCrashlytics, recordError, setAttributes, setUserId } from '@react-native-firebase/crashlytics';
import { attempt } from '../guard';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  recordError: (error) =>
    void attempt('Recording an error', () => recordError(getCrashlytics(), error, error.name)),
  setAttributes: (attributes) =>
    void attempt('Describing an error', () => setAttributes(getCrashlytics(), attributes)),
  setUserId: (id) => void attempt('Naming the user of error reports', () => setUserId(getCrashlytics(), id)),
};
