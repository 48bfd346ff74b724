/**
 * Props for a button in a sticky row of a `ScrollView` or `FlatList`. While the row sticks, React Native measures the button at
 * its former position. Without these props, it ignores a press if the finger moves a little.
 */
export const inStickyRow = { pressRetentionOffset: Number.MAX_SAFE_INTEGER };
