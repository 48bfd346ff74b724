import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { openURL, showMessage } from '@/features/app/outsideLinks';
import { isWebAddress } from '@/features/webView/addresses';
import { WebViewType } from '@/features/webView/constants';
import { Track } from '@/icons';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';

/** A button that shows the driver's live position on a web page inside the app. */
export function TrackButton({ deliveryTrackingLink }: { deliveryTrackingLink: string }) {
  const { t } = useTranslation();
  const handleOnPressTrack = () =>
    navigate(Routes.WebView, {
      type: WebViewType.directUrl,
      directUrl: deliveryTrackingLink,
      headerTitle: 'order.track.header',
    });

  return (
    <Button
      small
      iconLeft
      testId="track-button"
      title={t('order.track.button')}
      icon={<Track {...accessibility('truck_icon')} />}
      style={styles.button}
      onPress={handleOnPressTrack}
    />
  );
}

/**
 * A button that opens the carrier's tracking page outside the app. Sellers enter `trackingLink` themselves, so only web
 * addresses are opened.
 */
export function TrackDelivery({ trackingLink }: { trackingLink?: string }) {
  const { t } = useTranslation();
  if (!trackingLink) return null;
  const warning = t('global.message.httpLinkNotSupported');
  const onPressTrackDelivery = () =>
    isWebAddress(trackingLink) ? openURL(trackingLink, warning, true) : showMessage(warning);

  return (
    <Pressable role="button" style={styles.pill} onPress={onPressTrackDelivery}>
      <Text style={styles.pillText}>{t('order.button.trackDelivery')}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 89, height: 36, paddingHorizontal: spaces.tds_global_space_10 },
  pill: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 119,
    height: 36,
    paddingHorizontal: spaces.tds_global_space_12,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_24,
    borderColor: colors.tds_global_color_purple,
  },
  pillText: { ...fonts.style.tds_ui_font_footnote_semi, color: colors.tds_global_color_purple },
});
