import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { APP_ENABLE_SAVORO } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { GradientContainer } from '@/design/atoms/GradientContainer';
import { Image } from '@/design/atoms/Image';
import { Text } from '@/design/atoms/Text';
import { Barcode } from '@/design/components/Barcode';
import { BrandLogo } from '@/design/components/BrandLogo';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { TMIDCardFormateTypes } from '@/features/loyalty/constants';
import { formatTovakCardNumber } from '@/features/membership/formatTovakCardNumber';
import { MembershipCardStatus, type TovakMembership } from '@/features/membership/types';
import { LockKeyIcon } from '@/icons';
import { DIGITAL_CARD_BAR_CODE_FORMAT } from '../../constants';
import { PointsBadge, PointsTag } from './points';

const LOGO_SIZE = 90;
/** The space beside the barcode: the margins of the screen and the card, and the white space that a scanner needs. */
const BARCODE_MARGINS = 96;
const ACADEMY_ACTIVE = 'VKA_R';

type Props = {
  card: TovakMembership;
  /** False in the first frame of the screen, which renders only the background of the card. */
  isDrawn: boolean;
  onPressBarcode: () => void;
};

const forReading = (cardNumber: string) =>
  cardNumber.replace(/\d{13,14}/, (digits) =>
    formatTovakCardNumber(digits, TMIDCardFormateTypes.WITH_HYPHEN),
  );

function CardBarcode({ card, height, maxWidth }: Pick<Props, 'card'> & { height: number; maxWidth: number }) {
  const { width } = useWindowDimensions();
  return (
    <Barcode
      value={card.cardNumber ?? ''}
      format={DIGITAL_CARD_BAR_CODE_FORMAT}
      height={height}
      maxWidth={Math.min(maxWidth, width - BARCODE_MARGINS)}
      moduleWidth={width / 140}
    />
  );
}

function ClubBadge({ card }: Pick<Props, 'card'>) {
  const { t } = useTranslation();
  const hasSavoro = useFeatureToggle(APP_ENABLE_SAVORO);
  if (!(hasSavoro ? card.vkaStatus === ACADEMY_ACTIVE : card.isVkaRegistered)) return null;

  return (
    <View style={[styles.line, hasSavoro && styles.reversed]}>
      <Image
        source={hasSavoro ? imageAssets.savoroRec : imageAssets.joinTovakOstelo}
        contentFit="contain"
        style={styles.club}
      />
      <Text style={styles.clubText}>{t('more.vka.badge.title')}</Text>
    </View>
  );
}

export const MembershipCard = ({ card, isDrawn, onPressBarcode }: Props) => (
  <View>
    <GradientContainer
      colors={[colors.new_membercard_linear1, colors.new_membercard_linear2]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.card}
    >
      {isDrawn ? (
        <>
          <Image source={imageAssets.memberCardLinear} style={styles.ornament} />
          <View style={styles.topRow}>
            <BrandLogo sizeLogo={LOGO_SIZE} color={colors.tds_global_color_white} />
            <ClubBadge card={card} />
          </View>
          <Pressable role="button" testID="membership_card" onPress={onPressBarcode} style={styles.window}>
            <CardBarcode card={card} height={60} maxWidth={280} />
            <View style={styles.line}>
              <Image source={imageAssets.tovakMemberCard} contentFit="contain" style={styles.cardIcon} />
              <Text style={fonts.style.tds_ui_font_body_semi}>{forReading(card.cardNumber ?? '')}</Text>
            </View>
          </Pressable>
        </>
      ) : (
        <>
          <View style={styles.topRow} />
          <View style={styles.window} />
        </>
      )}
    </GradientContainer>
    {isDrawn && <PointsBadge />}
  </View>
);

/** Shows the stored card until the session is restored. */
export function PlainCard({ card, onPressBarcode }: Omit<Props, 'isDrawn'>) {
  const { t } = useTranslation();

  return (
    <View style={styles.plain}>
      <BrandLogo sizeLogo={LOGO_SIZE} />
      <View style={styles.topRow}>
        <Text style={fonts.style.tds_ui_font_body_semi}>{card.cardNumber}</Text>
        <PointsTag />
      </View>
      <Pressable role="button" testID="plain_card" onPress={onPressBarcode} style={styles.centred}>
        <CardBarcode card={card} height={80} maxWidth={310} />
        {card.status !== MembershipCardStatus.Active && (
          <View style={styles.veil}>
            <LockKeyIcon />
            <Text style={fonts.style.tds_ui_font_medium_semi}>
              {t('accountLinkage.message.verificationInProgress')}
            </Text>
            <Text style={fonts.style.tds_ui_font_footnote_regular}>
              {t('accountLinkage.message.toEarnPointesCardIsVerified')}
            </Text>
          </View>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spaces.tds_global_space_12,
    overflow: 'hidden',
    padding: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_40,
    borderRadius: radius.tds_global_radius_16,
  },
  ornament: { position: 'absolute', top: 0, right: 0, width: 160, height: 120 },
  topRow: { height: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_6 },
  reversed: { flexDirection: 'row-reverse' },
  club: { width: 30, height: 30 },
  clubText: { ...fonts.style.tds_ui_font_footnote_semi, color: colors.tds_global_color_white },
  window: {
    height: 112,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spaces.tds_global_space_6,
    paddingBottom: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  cardIcon: { width: 24, height: 24 },
  plain: {
    ...sharedStyles.shadow,
    elevation: 4,
    width: '100%',
    maxWidth: 343,
    alignSelf: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_16,
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.tds_global_color_white,
  },
  centred: { alignItems: 'center' },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.withOpacity(colors.tds_global_color_white, 0.9),
  },
});
