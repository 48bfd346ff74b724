import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

export const TabScreens = View;

/**
 * A tab that is not chosen lies behind the others, and a style rule in `public/index.html` hides its content. The rule uses its
 * own attribute, `data-left-out`. When `aria-hidden` or `pointerEvents` change, the browser recalculates the styles of all
 * elements inside.
 */
export const TabScreen = ({ isChosen, children }: PropsWithChildren<{ isChosen: boolean }>) => (
  <View style={[StyleSheet.absoluteFill, isChosen ? styles.inFront : styles.behind]}>
    <View {...(isChosen ? undefined : LEFT_OUT)} style={styles.content}>
      {children}
    </View>
  </View>
);

const LEFT_OUT = { dataSet: { leftOut: '' } };

const styles = StyleSheet.create({
  inFront: { zIndex: 0 },
  behind: { zIndex: -1 },
  content: { flex: 1 },
});
