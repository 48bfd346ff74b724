import { Platform } from 'react-native';

type AccessibilityProps = { accessible: boolean; accessibilityLabel?: string; testID?: string };

/** Returns props with which UI tests can find an element by its `id`. In the browser, the `id` becomes `data-testid`. */
export const accessibility = (id?: string): AccessibilityProps =>
  Platform.OS === 'android'
    ? { accessible: true, accessibilityLabel: id }
    : { accessible: false, testID: id };

/** Like `accessibility`, for components whose identifier is optional. */
export const optionalAccessibility = (id?: string) => (id ? accessibility(id) : undefined);

/**
 * Like `accessibility`, for a button or another element that is pressed as a whole. Screen readers on iOS then announce the
 * element's role and state, and do not skip an icon without text.
 * Do not use it for elements that contain other buttons, such as a product card, because screen readers would not find those
 * buttons.
 */
export const pressTarget = (id?: string) => ({ ...accessibility(id), accessible: true });

export const getAccessibilityIdWithPrefix = (prefix: string, id: string | number) => `${prefix}_${id}`;

/** Sets what iOS reads out for a button without text. Android reads out the button's identifier instead. */
export const spokenName = (name: string) => (Platform.OS === 'ios' ? { 'aria-label': name } : undefined);
