import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/** In the browser, gestures need no root view. The gesture library loads together with the first sheet or slider. */
export const GestureRoot: ComponentType<ViewProps> = View;
