import type { StartBackgroundTimer } from './types';

export const startPlainTimer: StartBackgroundTimer = (run, ms) => {
  const timer = setTimeout(run, ms);
  return () => clearTimeout(timer);
};
