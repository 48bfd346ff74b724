import { HeaderShownContext } from '@react-navigation/elements';
import { type PropsWithChildren, use } from 'react';
import { View } from 'react-native';
import { sharedStyles } from '@/design/sharedStyles';
import { Header } from './headers/Header';
import type { ScreenProps } from './types';

/** Shown in place of a screen whose code has not loaded. If the stack shows no header, adds a header with a back button. */
export function PlainScreen({ children, navigation, route }: PropsWithChildren<ScreenProps>) {
  const hasHeader = use(HeaderShownContext);
  const isFirst = navigation.getState().routes[0]?.key === route.key;
  const isTabRoot = isFirst && navigation.getParent()?.getState().type === 'tab';

  return (
    <View style={sharedStyles.flex1}>
      {!hasHeader && !isTabRoot && <Header navigation={navigation} options={{}} headerRightDisabled />}
      {children}
    </View>
  );
}
