import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/** In the browser gestures need no root, so their library comes with the first sheet or slider. */
export const GestureRoot: ComponentType<ViewProps> = View;
