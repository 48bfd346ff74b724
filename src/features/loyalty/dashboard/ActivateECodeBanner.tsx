import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { buildStrapiCDNURL } from '@/core/urls';
import { SingleBannerItem } from '@/features/content/banners/SingleBannerItem';
import { BannerTargetType } from '@/features/content/targets';
import { LOCALE } from '@/localisation/language';
import { useLanguage } from '@/localisation/locale';
import type { AppNavigation } from '@/navigation/types';
import { ACTIVATE_ECODE_BANNER } from '../constants';

type Props = { currentRoute: string; currentRouteParams: object; externalPageURL: string };

/** Opens the page about e-codes. Its back button leads to `currentRoute`. */
export function ActivateECodeBanner({ currentRoute, currentRouteParams, externalPageURL }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<AppNavigation>();
  const picture = useLanguage() === LOCALE.TH ? ACTIVATE_ECODE_BANNER.TH : ACTIVATE_ECODE_BANNER.EN;
  const headerTitle = t('loyalty.rewardsCampaign.eCodeOffer');
  const target = {
    targetType: BannerTargetType.EXTERNAL_PAGE,
    externalPageUrl: externalPageURL,
    routeParams: { prevRoute: currentRoute, prevRouteParams: currentRouteParams, headerTitle },
  };

  return (
    <SingleBannerItem
      singleBanner={{ title: headerTitle, imageUrl: buildStrapiCDNURL(picture), target }}
      navigation={navigation.navigate}
      positionOnPage={0}
      currentScreen={currentRoute}
      style={styles.withoutMargins}
    />
  );
}

const styles = StyleSheet.create({ withoutMargins: { marginVertical: 0 } });
