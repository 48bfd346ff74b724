import { createContext, use } from 'react';
import { fonts } from './tokens/fonts';

const { notoSans, roboto } = fonts.family;

export const componentKitTheme = {
  colors: {
    primary: {
      50: '#E3F2F9',
      100: '#C5E4F3',
      200: '#A2D4EC',
      300: '#7AC1E4',
      400: '#47A9DA',
      500: '#0088CC',
      600: '#007AB8',
      700: '#006BA1',
      800: '#005885',
      900: '#003F5E',
    },
  },
  config: { initialColorMode: 'light' },
  fontConfig: {
    NotoSans: { 400: notoSans.regular, 500: notoSans.semi, 600: notoSans.semi },
    Roboto: { 400: roboto.regular, 500: roboto.bold, 600: roboto.bold },
  },
  fonts: { heading: 'NotoSans', body: 'NotoSans', mono: 'NotoSans' },
} as const;

/** Provides the theme to all components inside: `<ThemeProvider value={componentKitTheme}>` */
export const ThemeProvider = createContext(componentKitTheme);

export const useTheme = () => use(ThemeProvider);
