import BackgroundTimer from 'react-native-background-timer';
import type { StartBackgroundTimer } from './types';

export const startBackgroundTimer: StartBackgroundTimer = (run, ms) => {
  const timer = BackgroundTimer.setTimeout(run, ms);
  return () => BackgroundTimer.clearTimeout(timer);
};
