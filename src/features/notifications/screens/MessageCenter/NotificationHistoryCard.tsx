import { StyleSheet, View } from 'react-native';
import { ownValue } from '@/core/ownValue';
import { spokenName } from '@/design/accessibility';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { PressableCustom } from '@/design/components/PressableCustom';
import { useFailure } from '@/design/images/useFailure';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import {
  NotificationAlert,
  NotificationAlertDisable,
  NotificationPromo,
  NotificationPromoDisable,
} from '@/icons';
import { formatOnDeviceClock } from '@/localisation/dates';
import { useLanguage } from '@/localisation/locale';
import {
  NotificationDisplayStatus,
  NOTIFICATION_HISTORY_CARD_IMAGE_SIZE as THUMBNAIL_SIZE,
} from '../../constants';
import type { NotificationRecord } from '../../types';

const ALERT = { unread: NotificationAlert, viewed: NotificationAlertDisable };
const ICONS = {
  ALERT,
  PROMOTION: { unread: NotificationPromo, viewed: NotificationPromoDisable },
  ORDER_NOTIFICATION: ALERT,
  POINTS_CREDITED: ALERT,
};

type Props = { notification: NotificationRecord; onPress: () => void };

export function NotificationHistoryCard({ notification, onPress }: Props) {
  const { type, title, message, imageUrl, receivedAt, isNotificationViewed, deepLinkUrl } = notification;
  const [hasFailed, fail] = useFailure(imageUrl);
  const Icon = ownValue(ICONS, type)?.[isNotificationViewed ? 'viewed' : 'unread'];
  const receivedOn = formatOnDeviceClock(useLanguage(), 'DD MMM YY', new Date(receivedAt));
  const isPromotion = type === NotificationDisplayStatus.PROMOTION;

  return (
    <View style={styles.row}>
      <View style={styles.slot}>
        {Icon && <IconButton {...spokenName(title)} icon={<Icon />} hitSlop={0} onPress={onPress} />}
      </View>
      <PressableCustom testID="order_card" disabled={!deepLinkUrl} onPress={onPress} style={styles.body}>
        <View style={isPromotion ? styles.stacked : styles.sideBySide}>
          {imageUrl && !hasFailed ? (
            <ResizedImage
              testID="notification_card_thumbnail"
              source={{ uri: imageUrl }}
              recyclingKey={imageUrl}
              width={isPromotion ? undefined : THUMBNAIL_SIZE}
              height={isPromotion ? undefined : THUMBNAIL_SIZE}
              resizeMode="contain"
              onError={fail}
              style={isPromotion ? styles.banner : styles.thumbnail}
            />
          ) : null}
          <View style={!isPromotion && sharedStyles.flex1}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.message}>{message}</Text>
          </View>
        </View>
        <View style={styles.footer}>
          <Text style={fonts.style.tds_ui_font_grey_text_regular}>{receivedOn}</Text>
          {!isNotificationViewed && <View testID="notification_card_unread" style={styles.dot} />}
        </View>
      </PressableCustom>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.tds_global_space_8, marginBottom: spaces.tds_global_space_12 },
  slot: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  body: {
    flex: 1,
    gap: spaces.tds_global_space_4,
    padding: spaces.tds_global_space_12,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_8,
  },
  stacked: { gap: spaces.tds_global_space_8 },
  sideBySide: { flexDirection: 'row', gap: spaces.tds_global_space_8 },
  banner: { width: '100%', height: 100, borderRadius: radius.tds_global_radius_8 },
  thumbnail: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, borderRadius: radius.tds_global_radius_8 },
  title: { ...fonts.style.tds_ui_font_body_semi, lineHeight: 24 },
  message: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spaces.tds_global_space_4,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.tds_global_color_red },
});
