/*
 * Explains the estimated points in a sheet, split into estimates with and without `is3P`.
 * Visibility and closing are passed on to `InfoSheet`, so the parent owns the open state. The
 * description is a single translated text with a link inside, which closes the sheet and opens the
 * terms in a web view. `Seller` renders nothing for an empty part, so a heading never stands
 * without rows.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { InfoSheet, type SheetProps } from '@/features/basket/components/sheets/InfoSheet';
import { texts } from '@/features/basket/components/textStyles';
import type { EstimatedPointsDetail } from '@/features/basket/types';
import { StrapiCMSHandler, WebViewType } from '@/features/webView/constants';
import { getCmsContentFromStrapi } from '@/features/webView/helpers';
import { LoyaltyPointsIcon, SellerIcon, TovakQorBrandLogo } from '@/icons';
import { inLanguage } from '@/localisation/language';
import { getCurrentRoute, navigate } from '@/navigation/navigationRef';
import { type RouteName, Routes } from '@/navigation/routes';
import { AnalyticEvents } from '@/tracking/events';
import { Events, trackBasketClick } from '../events';
import { useIsThai } from '../hooks/useShopper';

/**
 * Translations put this mark before and after the words of the link. It is compared as plain text
 * and not parsed as a tag, so a translation that spells it differently stays in one piece and has
 * no link.
 */
const LINK_MARK = '<Red color>';

type Props = SheetProps & { estimatedPointsDetails?: readonly EstimatedPointsDetail[] | null };

export function EstimatedPointsInfoBottomSheet({ estimatedPointsDetails, ...sheet }: Props) {
  const { t } = useTranslation();
  // A null or missing list becomes an empty one, and then both seller sections disappear while the
  // description remains.
  const estimates = estimatedPointsDetails ?? [];

  function openTerms() {
    // Has to be read before `navigate`, because afterwards the current route could already be the
    // web view and not the screen the customer came from.
    const route = getCurrentRoute();
    trackBasketClick(Events.CLICK_TERMS_ON_POINTS_TO_EARN_CARD, {
      sourceEvent: AnalyticEvents.QOR_POINT_ESTIMATE,
    });
    // Navigation alone does not change the parent's open state, so the sheet has to be closed
    // explicitly.
    sheet.onClose();
    navigate(Routes.WebView, {
      type: WebViewType.directUrl,
      directUrl: getCmsContentFromStrapi(StrapiCMSHandler.TermsAndConditions),
      prevRoute: route?.name as RouteName | undefined,
      prevRouteParams: route?.params,
    });
  }

  // Splitting 'Read <Red color>the terms<Red color> first' gives 'Read ', 'the terms' and '
  // first', so the pieces at odd positions are the links. This also holds if the text starts with
  // the mark, because the first piece is then empty. All pieces are nested in one `Text`, so that
  // they wrap as one paragraph.
  return (
    <InfoSheet {...sheet} title={t('basket.estimatePointsInfoModal.modalTitle')}>
      <Text style={texts.medium}>
        {t('basket.estimatePointsInfoModal.modalDescription')
          .split(LINK_MARK)
          .map((piece, position) =>
            position % 2 ? (
              <Text key={position} role="link" style={styles.link} onPress={openTerms}>
                {piece}
              </Text>
            ) : (
              piece
            ),
          )}
      </Text>
      <Seller estimates={estimates.filter(({ is3P }) => !is3P)}>
        <View style={styles.row}>
          <SellerIcon size={16} color={colors.tds_global_color_red} />
          <TovakQorBrandLogo size={88} />
        </View>
        <Text style={[texts.small, styles.soon]}>
          {t('basket.estimatePointsInfoModal.estimatedPointsAproximatedLabel')}
        </Text>
      </Seller>
      <Seller estimates={estimates.filter(({ is3P }) => is3P)}>
        <View style={styles.row}>
          <SellerIcon size={16} color={colors.tds_global_color_grey_50} />
          <Text style={[texts.medium, texts.bold, texts.grey]}>
            {t('basket.estimatePointsInfoModal.otherSellers')}
          </Text>
        </View>
        <Text style={texts.note}>
          {t('basket.estimatePointsInfoModal.estimatedPointsOtherSellerAproximatedLabel')}
        </Text>
      </Seller>
    </InfoSheet>
  );
}

/**
 * The estimated points for Tovak's products, or for the products of all other sellers. `children` are rendered above the rows.
 */
function Seller({ estimates, children }: { estimates: EstimatedPointsDetail[]; children: ReactNode }) {
  // Stands above the early return, because the number of hooks must not change when the list
  // becomes empty.
  const isThai = useIsThai();
  if (estimates.length === 0) return null;
  // A row shows the campaign name in the customer's language. If there is none, Tovak's own
  // products fall back to `ruleName`, and other sellers go straight to '-'. Points of 0 are falsy
  // and also show as '-'. The divider starts at the second row, so none appears between the
  // heading and the first one.
  return (
    <View>
      {children}
      <Rows of={estimates}>
        {({ campaignName, campaignNameTh, ruleName, is3P, points }, position) => (
          <View style={[styles.row, styles.estimate, position > 0 && sharedStyles.dividerTop]}>
            <Text numberOfLines={3} style={[texts.medium, sharedStyles.flex1]}>
              {inLanguage(isThai, campaignName, campaignNameTh) || (!is3P && ruleName) || '-'}
            </Text>
            <LoyaltyPointsIcon size={16} />
            <Text style={[texts.medium, texts.bold]}>{points || '-'}</Text>
          </View>
        )}
      </Rows>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { color: colors.tds_global_color_red, textDecorationLine: 'underline' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  soon: { color: colors.tds_global_color_red_70 },
  estimate: { paddingVertical: spaces.tds_global_space_12 },
});
