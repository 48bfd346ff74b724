import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * A plain view, because gestures need no root view in the browser. The gesture library is therefore not loaded when the app
 * starts.
 */
export const GestureRoot: ComponentType<ViewProps> = View;
