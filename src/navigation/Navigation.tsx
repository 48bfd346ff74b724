import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { errorMonitoring } from '@/platform/errorMonitoring';
import { navigationRef } from './navigationRef';
import { RootStack } from './stacks/RootStack';
import { useStartUpLoads } from './startUp/useStartUpLoads';

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.tds_global_color_white },
};

/** A component of its own, so that what the loads watch does not draw the navigators again. */
function StartUpLoads() {
  useStartUpLoads();
  return null;
}

export function Navigation() {
  function onReady() {
    errorMonitoring.routingInstrumentation.registerNavigationContainer(navigationRef);
  }

  return (
    <GestureHandlerRootView style={styles.root}>
      <StartUpLoads />
      <View testID="root_view" style={sharedStyles.flex1}>
        <NavigationContainer
          ref={navigationRef}
          theme={theme}
          documentTitle={{ enabled: false }}
          onReady={onReady}
        >
          <RootStack />
        </NavigationContainer>
      </View>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: colors.tds_global_color_white },
});
