import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { ownValue } from '@/core/ownValue';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { fonts } from '@/design/tokens/fonts';
import { WebViewType } from '@/features/webView/constants';
import { getCmsContentFromStrapi } from '@/features/webView/helpers';
import { useFormatDate } from '@/localisation/dates';
import { inLanguage } from '@/localisation/language';
import { LOCALE, useLanguage } from '@/localisation/locale';
import type { TextKey } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { offerStyles } from '../../components/offerStyles';
import { BADGE_VARIANTS, ProductBadge } from '../../components/ProductBadge';
import { LOYALTY_REWARD_CENTER_TAG_NAME } from '../../constants';
import { dayInBangkok } from '../../dates';
import { getImageUrlWithProtocol } from '../../getImageUrlWithProtocol';
import type { Reward } from '../../types';
import { useRewardClick } from '../useRewardClick';

const CHANNEL_TEXTS: Record<string, TextKey> = {
  [LOYALTY_REWARD_CENTER_TAG_NAME.INSTORE]: 'loyalty.rewardCenter.myRewardsTab.instoreText',
  [LOYALTY_REWARD_CENTER_TAG_NAME.ONLINE]: 'loyalty.rewardCenter.myRewardsTab.onlineText',
};

/** A press on the card opens the reward's content page. */
export function RewardCard({ reward, isOver }: { reward: Reward; isOver: boolean }) {
  const { t } = useTranslation();
  const navigation = useNavigation<AppNavigation>();
  const reportClick = useRewardClick();
  const formatDay = useFormatDate()(dateFormats.loyaltyRewardCenterEndDate);
  const isThai = useLanguage() === LOCALE.TH;
  const name = inLanguage(isThai, reward.nameEn, reward.nameTh);
  const picture = getImageUrlWithProtocol(
    inLanguage(isThai, reward.campaignImageUrl, reward.campaignImageUrlTh),
  );
  const channels = (reward.channels ?? []).flatMap((channel) => ownValue(CHANNEL_TEXTS, channel) ?? []);

  function open() {
    reportClick('REWARDS_CENTER_CLICK_REWARD', { campaignName: reward.name });
    const handle = inLanguage(isThai, reward.cmsIdentifier, reward.cmsIdentifierTh);
    navigation.navigate(Routes.WebView, {
      type: WebViewType.directUrl,
      directUrl: getCmsContentFromStrapi(encodeURIComponent(handle)),
      headerTitle: name,
    });
  }

  return (
    <Pressable role="button" testID="reward_card" onPress={open} style={offerStyles.card}>
      <ResizedImage
        source={picture ? { uri: picture } : imageAssets.loyaltyRewardsCampaignBanner}
        style={[offerStyles.banner, isOver && styles.faded]}
      />
      <View style={offerStyles.cardBody}>
        <Text numberOfLines={2} style={fonts.style.tds_ui_font_body_semi}>
          {name}
        </Text>
        <View style={offerStyles.spread}>
          <View style={offerStyles.row}>
            {isOver && (
              <ProductBadge
                type={BADGE_VARIANTS.EXPIRED}
                content={t('loyalty.rewardCenter.myRewardsTab.filterTag.expired')}
              />
            )}
            {channels.map((channel) => (
              <ProductBadge key={channel} type={BADGE_VARIANTS.OSTELO_REWARD} content={t(channel)} />
            ))}
          </View>
          {reward.endDate ? (
            <Text style={offerStyles.note}>
              {t('loyalty.rewardCenter.myRewardsTab.until', {
                date: formatDay(dayInBangkok(reward.endDate)),
              })}
            </Text>
          ) : null}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ faded: { opacity: 0.45 } });
