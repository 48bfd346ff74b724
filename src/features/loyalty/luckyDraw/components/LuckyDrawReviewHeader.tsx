import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { useAppSelector } from '@/core/storeHooks';
import { buildStrapiCDNURL } from '@/core/urls';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { WinnerCrownIcon } from '@/icons';
import { inLanguage } from '@/localisation/language';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { Routes } from '@/navigation/routes';
import { TrackEventType } from '@/tracking/events';
import { offerStyles } from '../../components/offerStyles';
import { LUCKY_DRAW_BANNER } from '../../constants';
import { luckyDrawEvent } from '../events';
import { selectLuckyDraws } from '../selectors';
import { LuckyDrawHowToClaimBottomSheet } from './LuckyDrawHowToClaimBottomSheet';

type Props = { accessToken?: string; tovakCard?: string };

export function LuckyDrawReviewHeader({ accessToken = '', tovakCard = '' }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isThai = useLanguage() === LOCALE.TH;
  const { winnerInfo, claimPrizeInstructions } = useAppSelector(
    (state) => selectLuckyDraws(state).winnerInfoAndClaimDetails,
  );
  const [isClaimOpen, setClaimOpen] = useState(false);
  const uri = buildStrapiCDNURL(isThai ? LUCKY_DRAW_BANNER.TH : LUCKY_DRAW_BANNER.EN);

  function openClaim() {
    dispatch(
      luckyDrawEvent('CLICK_HOW_TO_CLAIM_DRAW_PRIZE', {
        eventType: TrackEventType.VIEW,
        pageName: Routes.LuckyDrawCampaignsTab,
        tovakCard,
      }),
    );
    setClaimOpen(true);
  }

  return (
    <View>
      <ResizedImage source={{ uri }} width={SCREEN_WIDTH} resizeMode="stretch" style={offerStyles.banner} />
      {accessToken && winnerInfo?.length ? (
        <View style={styles.winners}>
          <View style={offerStyles.spread}>
            <Text role="heading" style={fonts.style.tds_ui_font_body_semi}>
              {t('loyalty.luckyDraw.winnerAnnouncement')}
            </Text>
            <Pressable
              role="button"
              testID="how_to_claim"
              hitSlop={spaces.tds_global_space_12}
              onPress={openClaim}
            >
              <Text style={styles.link}>{t('loyalty.luckyDraw.howToClaimPrize')}</Text>
            </Pressable>
          </View>
          <Rows of={winnerInfo}>
            {({ winner, campaignName, campaignNameTh }) => (
              <Rows of={winner}>
                {({ ticketReferenceId, customerName }) => (
                  <View testID="winner_row" style={styles.winner}>
                    <WinnerCrownIcon />
                    <View style={sharedStyles.flex1}>
                      <Text style={fonts.style.tds_ui_font_footnote_semi}>
                        {inLanguage(isThai, campaignName, campaignNameTh)}
                      </Text>
                      <Text style={offerStyles.note}>
                        {`${customerName ?? ''} ${ticketReferenceId}`.trim()}
                      </Text>
                    </View>
                  </View>
                )}
              </Rows>
            )}
          </Rows>
        </View>
      ) : null}
      <LuckyDrawHowToClaimBottomSheet
        claimPrizeInstructions={claimPrizeInstructions}
        howToClaimPrizeModalVisible={isClaimOpen}
        onClose={() => setClaimOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  winners: {
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_8,
  },
  link: { ...offerStyles.link, textDecorationLine: 'underline' },
  winner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_12,
    paddingVertical: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_yellow_5,
  },
});
