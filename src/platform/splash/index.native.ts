import * as SplashScreen from 'expo-splash-screen';
import { attempt } from '../guard';
import type { Splash } from './types';

export const splash: Splash = {
  hold: () => void attempt('Holding the splash screen', SplashScreen.preventAutoHideAsync),
  hide: () =>
    attempt('Hiding the splash screen', () => {
      SplashScreen.setOptions({ fade: true });
      return SplashScreen.hideAsync();
    }),
};
