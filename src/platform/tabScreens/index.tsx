import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

export const TabScreens = View;

/**
 * The screen of one tab. While another tab is chosen, this screen lies behind the chosen one. A style rule in
 * `public/index.html` then hides its content, which has the attribute `data-left-out`. `aria-hidden` or `pointerEvents` would
 * be slower, because the browser would recalculate the styles of all elements inside.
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
