import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility, spokenName } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { GradientContainer } from '@/design/atoms/GradientContainer';
import { Text } from '@/design/atoms/Text';
import { Barcode } from '@/design/components/Barcode';
import { IconButton } from '@/design/components/IconButton';
import { SystemModal } from '@/design/components/SystemModal';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import {
  cardName,
  DEFAULT_DIGITAL_NAME,
  DEFAULT_MEMBER_SINCE,
  DIGITAL_CARD_BAR_CODE_FORMAT,
  memberSince,
} from '@/features/account/constants';
import { LeftIcon, TovakText } from '@/icons';
import { selectDefaultTovakMemberCard, selectIsDefaultCardChanging } from '../../selectors';
import type { TovakMembership } from '../../types';

type Props = { showModal: boolean; closeModal: () => void };

/** Shows the default card on the whole screen, so that the staff of a shop can scan it. */
export function TovakDigitalCardModal({ showModal, closeModal }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  if (!showModal) return null;

  return (
    <SystemModal presentationStyle="pageSheet" statusBarTranslucent onRequestClose={closeModal}>
      <View {...accessibility('digital_card_full_screen_modal')} style={styles.screen}>
        <CentredText style={styles.note}>{t('tovakDigitalCard.instruction')}</CentredText>
        <TurnedCard />
        <CentredText style={styles.note}>{t('tovakDigitalCard.poweredBy')}</CentredText>
        <Text style={styles.brand}>{t('tovakDigitalCard.tovakQor')}</Text>
        <IconButton
          icon={<LeftIcon />}
          accessibilityId="digital_card_back_icon"
          {...spokenName(t('global.back'))}
          onPress={closeModal}
          // Keeps the button below the status bar. On iOS, the whole modal already begins below the status bar.
          containerStyle={[styles.back, Platform.OS !== 'ios' && { marginTop: top }]}
        />
      </View>
    </SystemModal>
  );
}

function TurnedCard() {
  const card = useAppSelector(selectDefaultTovakMemberCard);
  const isChanging = useAppSelector(selectIsDefaultCardChanging);
  const window = useWindowDimensions();
  const size = { width: (window.height * 1.9) / 3, height: (window.width * 2.5) / 3 };
  // The space above and below the frame. The frame is taller than the unrotated card, so half of the difference is subtracted.
  const space = size.width / (Platform.OS === 'ios' ? 3.5 : 5) - (size.width - size.height) / 2;

  return (
    // The frame has the width and height of the rotated card, because the layout ignores the rotation.
    <View
      style={[styles.frame, { width: size.height, height: size.width, marginVertical: Math.max(space, 0) }]}
    >
      <View style={[styles.card, size]}>
        <View style={styles.wordMark}>
          <TovakText height={70} />
        </View>
        <GradientContainer
          colors={[colors.tds_global_color_red, colors.tds_global_color_white]}
          style={styles.band}
        />
        <GradientContainer
          colors={[colors.tds_global_color_grey_30, colors.tds_global_color_grey_20]}
          style={styles.panel}
        >
          {isChanging ? (
            <ActivityIndicator color={colors.tds_global_color_grey_50} />
          ) : (
            <>
              <Barcode
                value={card?.cardNumber ?? ''}
                format={DIGITAL_CARD_BAR_CODE_FORMAT}
                height={spaces.tds_global_space_80}
                moduleWidth={window.width / 2}
                maxWidth={(window.width * 2) / 3}
              />
              <CardDetails card={card} />
            </>
          )}
        </GradientContainer>
      </View>
    </View>
  );
}

function CardDetails({ card }: { card?: TovakMembership }) {
  const { t } = useTranslation();
  const number = <Text style={fonts.style.tds_ui_font_heading_h2_regular}>{card?.cardNumber}</Text>;
  if (!card || !(cardName in card && memberSince in card)) return number;

  return (
    <>
      <View style={styles.details}>
        {number}
        <Text style={fonts.style.tds_ui_font_footnote_regular}>{t('tovakDigitalCard.memberSince')}</Text>
      </View>
      <View style={[styles.details, styles.indented]}>
        <Text style={fonts.style.tds_ui_font_body_regular}>{DEFAULT_DIGITAL_NAME}</Text>
        <Text style={fonts.style.tds_ui_font_body_regular}>{DEFAULT_MEMBER_SINCE}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.tds_global_color_black_100,
  },
  back: { position: 'absolute', top: spaces.tds_global_space_16, left: spaces.tds_global_space_16 },
  note: {
    ...fonts.style.tds_ui_font_medium_regular,
    color: colors.tds_global_color_white,
  },
  brand: { ...fonts.style.tds_ui_font_heading_bold, color: colors.tds_global_color_white },
  frame: { alignItems: 'center', justifyContent: 'center' },
  card: {
    position: 'absolute',
    transform: [{ rotate: '-90deg' }],
    borderWidth: spaces.tds_global_space_2,
    borderRadius: spaces.tds_global_space_10,
    borderColor: colors.tds_global_color_grey_30,
    backgroundColor: colors.tds_global_color_white,
  },
  wordMark: { alignItems: 'center', paddingVertical: spaces.tds_global_space_16 },
  band: { height: spaces.tds_global_space_6 },
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_4,
    overflow: 'hidden',
    borderBottomLeftRadius: spaces.tds_global_space_8,
    borderBottomRightRadius: spaces.tds_global_space_8,
  },
  details: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.tds_global_space_24,
  },
  indented: { paddingHorizontal: spaces.tds_global_space_40 },
});
