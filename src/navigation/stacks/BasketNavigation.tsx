import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BC_ENABLE_STANDALONE_BASKET } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { whenIdle } from '@/core/whenIdle';
import { colors } from '@/design/tokens/colors';
import { useIsAddressHintPending } from '@/features/basket/hooks/useIsAddressHintPending';
import { Header, type HeaderProps } from '../headers/Header';
import { Routes } from '../routes';
import { screens } from '../screens';
import { NO_HEADER, type Options, screen } from './Stack';
import { TabStack } from './TabStack';

/** The header options of the basket, both as a tab and as a page on top of the tabs. */
export function useBasketOptions(): Options {
  const title = useTranslation().t('basket.title');
  const isWebPage = useFeatureToggle(BC_ENABLE_STANDALONE_BASKET);
  return isWebPage ? NO_HEADER : { title, headerShown: true, header: (props) => <BasketHeader {...props} /> };
}

export function BasketNavigation() {
  const options = useBasketOptions();
  // Preloads the screen for the payment.
  useEffect(() => whenIdle(screens[Routes.WebView].preload), []);

  return (
    <TabStack options={{ animation: 'slide_from_right' }}>{screen(Routes.BasketMain, options)}</TabStack>
  );
}

/** The basket's header. While the hint about the delivery address is shown, the header is dimmed like the basket. */
function BasketHeader(props: HeaderProps) {
  const isHinting = useIsAddressHintPending();

  return (
    <View>
      <Header {...props} headerRightDisabled />
      {isHinting && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
    </View>
  );
}

const styles = StyleSheet.create({ veil: { backgroundColor: colors.tds_global_color_black_50 } });
