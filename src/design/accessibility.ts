import { Platform } from 'react-native';

type AccessibilityProps = { accessible: boolean; accessibilityLabel?: string; testID?: string };

/** Puts an identifier where the platform's automation reads it. In the browser it is `data-testid`. */
export const accessibility = (id?: string): AccessibilityProps =>
  Platform.OS === 'android'
    ? { accessible: true, accessibilityLabel: id }
    : { accessible: false, testID: id };

/** For components whose identifier is optional: without one the element stays as it is. */
export const optionalAccessibility = (id?: string) => (id ? accessibility(id) : undefined);

/**
 * For what is pressed as a whole. iOS reads out the role and state of accessible elements only, and reaches no plain
 * icon. What holds other buttons, such as a product's card, takes `accessibility`: it would hide them.
 */
export const pressTarget = (id?: string) => ({ ...accessibility(id), accessible: true });

export const getAccessibilityIdWithPrefix = (prefix: string, id: string | number) => `${prefix}_${id}`;

/** What an iPhone reads out for a button that has no text. Android's label is the identifier. */
export const spokenName = (name: string) => (Platform.OS === 'ios' ? { 'aria-label': name } : undefined);
