import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

export const TabScreens = View;

/**
 * A tab that is not chosen lies behind the others, and `public/index.html` leaves out what is in it. By an attribute
 * of its own: a change of `aria-hidden` or of `pointerEvents` makes the browser restyle all that is below.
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
