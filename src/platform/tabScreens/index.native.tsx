import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';

export const TabScreens = (props: ViewProps) => <ScreenContainer hasTwoStates {...props} />;

/**
 * The screen of one tab. While another tab is chosen, the system does not display this screen, but its content stays mounted.
 */
export const TabScreen = ({ isChosen, children }: PropsWithChildren<{ isChosen: boolean }>) => (
  <Screen
    activityState={isChosen ? 2 : 0}
    pointerEvents={isChosen ? 'box-none' : 'none'}
    style={[StyleSheet.absoluteFill, { zIndex: isChosen ? 0 : -1 }]}
  >
    <View aria-hidden={!isChosen} collapsable={false} style={styles.content}>
      {children}
    </View>
  </Screen>
);

const styles = StyleSheet.create({ content: { flex: 1 } });
