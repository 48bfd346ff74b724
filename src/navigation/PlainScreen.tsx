import { HeaderShownContext } from '@react-navigation/elements';
import { type PropsWithChildren, use } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Notice } from '@/design/molecules/Notice';
import { sharedStyles } from '@/design/sharedStyles';
import type { TextKey } from '@/localisation/translator';
import { Header } from './headers/Header';
import type { ScreenProps } from './types';

/** Stands in for a screen that is not there. It brings a way back where the stack draws no header. */
export function PlainScreen({
  title,
  children,
  navigation,
  route,
}: PropsWithChildren<ScreenProps & { title?: string }>) {
  const hasHeader = use(HeaderShownContext);
  const isFirst = navigation.getState().routes[0]?.key === route.key;
  const isTabRoot = isFirst && navigation.getParent()?.getState().type === 'tab';

  return (
    <View style={sharedStyles.flex1}>
      {!hasHeader && (title || !isTabRoot) && (
        <Header navigation={navigation} options={{ title }} headerRightDisabled />
      )}
      {children}
    </View>
  );
}

/** The screen of a feature that the app does not have yet. */
export const comingSoon = (name: TextKey) => (props: ScreenProps) => <ComingSoon {...props} name={name} />;

function ComingSoon({ name, ...props }: ScreenProps & { name: TextKey }) {
  const { t } = useTranslation();
  return (
    <PlainScreen {...props} title={t(name)}>
      <Notice
        testID={`screen_${props.route.name}`}
        image="maintenance"
        title={t(name)}
        text={t('screens.comingSoon')}
      />
    </PlainScreen>
  );
}
