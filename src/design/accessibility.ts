import { Platform } from 'react-native';

type AccessibilityProps = { accessible: boolean; accessibilityLabel?: string; testID?: string };

/** Puts an identifier where the platform's automation reads it. In the browser it is `data-testid`. */
export const accessibility = (id?: string): AccessibilityProps =>
  Platform.OS === 'android'
    ? { accessible: true, accessibilityLabel: id }
    : { accessible: false, testID: id };

/** For components whose identifier is optional: without one the element stays as it is. */
export const optionalAccessibility = (id?: string) => (id ? accessibility(id) : undefined);

export const getAccessibilityIdWithPrefix = (prefix: string, id: string | number) => `${prefix}_${id}`;
