import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ownValue } from '@/core/ownValue';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { CheckCircleOutlinedIcon, InfoOutlineSmIcon } from '@/icons';
import { DocumentStatusType } from '../../types';

const WAITING = { color: colors.tds_global_color_brown, background: colors.tds_global_color_yellow_5 };
const ALARM = { color: colors.tds_global_background_red_error, background: colors.tds_global_color_pink_30 };
const FINE = { color: colors.tds_global_color_green_15, background: colors.tds_global_color_green_20 };

const LOOKS = {
  UNDER_REVIEW: { ...WAITING, text: 'TMIDGeneration.documentStatus.underReview', width: 150 },
  REJECTED: { ...ALARM, text: 'TMIDGeneration.documentStatus.rejected', width: 150 },
  EXPIRED: { ...ALARM, text: 'TMIDGeneration.documentStatus.expired', width: 135 },
  EXPIRE_SOON: { ...ALARM, text: 'TMIDGeneration.documentStatus.expireSoon', width: 135 },
  VERIFIED: { ...FINE, text: 'TMIDGeneration.documentStatus.verified', width: 100 },
} as const;
const UNKNOWN = { color: ALARM.color, background: FINE.background, text: undefined, width: 100 };

/** `left`, `right`, `top` and `bottom` are margins. */
type Props = { status?: DocumentStatusType; left?: number; right?: number; top?: number; bottom?: number };

export function DocumentStatus({
  status = DocumentStatusType.UNDER_REVIEW,
  left,
  right,
  top,
  bottom,
}: Props) {
  const { t } = useTranslation();
  if (status === DocumentStatusType.DRAFT) return null;
  const { color, background, text, width } = ownValue(LOOKS, status) ?? UNKNOWN;
  const margins = { marginLeft: left, marginRight: right, marginTop: top, marginBottom: bottom };

  return (
    <View
      testID="document_status"
      style={[styles.pill, margins, { minWidth: width, backgroundColor: background }]}
    >
      {status === DocumentStatusType.VERIFIED ? (
        <CheckCircleOutlinedIcon size={12} color={color} fill={background} />
      ) : (
        <InfoOutlineSmIcon size={15} color={color} />
      )}
      {text && <Text style={[fonts.style.tds_ui_font_footnote_semi, { color }]}>{t(text)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: spaces.tds_global_space_22,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_12,
  },
});
