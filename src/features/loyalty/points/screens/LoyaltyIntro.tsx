/*
 * Renders the introduction page of the loyalty programme: a picture with a heading, the benefits,
 * the eligibility criteria and a button that starts the creation of a membership card. The button
 * does not close the page. Closing depends on the store alone: the component remembers whether the
 * customer had a linked card at the first render, compares this with the current value, and leaves
 * once a card has appeared and the screen is in focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { CentredText } from '@/design/atoms/CentredText';
import { EvenText } from '@/design/atoms/EvenText';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { onPressCreateTMID } from '@/features/account/launchers';
import { selectSessionId } from '@/features/auth/selectors';
import { ForNonMembers } from '@/features/membership/cards/components/ForNonMembers';
import { selectHasLinkedTovakMemberCard } from '@/features/membership/selectors';
import { LoyaltyBasketProductsIcon, LoyaltyCoinsV3, LoyaltySalesV2Icon } from '@/icons';
import { popScreen } from '@/navigation/popScreen';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { LoyaltyFeatureItem } from '../../components/LoyaltyFeatures';
import { LoyaltyScreen } from '../../components/LoyaltyScreen';

/**
 * Pairs the variable part of a translation key with the icon drawn beside the text. Each key part
 * is used twice, so 'use_point_as_cash' needs both `loyalty.intro.use_point_as_cash` and
 * `loyalty.intro.use_point_as_cash_desc`. `as const` keeps the literal keys and the order of the
 * pair in the type, so that the destructuring below gets a key and a component.
 */
const BENEFITS = [
  ['spend_more_and_earn_more', LoyaltyBasketProductsIcon],
  ['special_discount_campaigns', LoyaltySalesV2Icon],
  ['use_point_as_cash', LoyaltyCoinsV3],
] as const;

/** Introduces the loyalty programme to a customer without a linked card. Closes once the customer has created a card. */
export function LoyaltyIntro({ navigation }: ScreenProps<typeof Routes.LoyaltyIntro>) {
  const { t } = useTranslation();
  const sessionId = useAppSelector(selectSessionId);
  const isMember = useAppSelector(selectHasLinkedTovakMemberCard);
  // `useState` keeps the value of the first render, so later changes in the store do not reach
  // `cameAsMember`. A customer who opens the page with a linked card has true here, and the page
  // stays open for them.
  const [cameAsMember] = useState(isMember);
  // If the card appears while another screen lies on top, the page waits and closes when the
  // customer comes back to it. `useIsFocused()` must stay first in the chain: after `isMember &&`
  // it would be skipped in some renders, which React does not allow for hooks.
  const isDone = useIsFocused() && isMember && !cameAsMember;

  // Navigation changes state outside this component, so it has to wait until rendering is over.
  // The effect depends on the combined flag, and other renders with the same flag do not pop a
  // second screen.
  useEffect(() => {
    if (isDone) popScreen(navigation);
  }, [isDone, navigation]);

  return (
    <LoyaltyScreen title={t('loyalty.label.tovak_points')}>
      <ScrollView>
        <View style={styles.top}>
          <Image source={imageAssets.loyalty_intro_2} resizeMode="contain" style={styles.picture} />
          <CentredText role="heading" style={fonts.style.tds_ui_font_heading_h3_bold}>
            {t('loyalty.intro.header')}
          </CentredText>
          <CentredText style={styles.description}>{t('loyalty.intro.description')}</CentredText>
        </View>
        <View style={styles.block}>
          {BENEFITS.map(([benefit, Picture]) => (
            <LoyaltyFeatureItem
              key={benefit}
              icon={<Picture />}
              text={
                <>
                  <EvenText style={fonts.style.tds_ui_font_body_semi}>
                    {t(`loyalty.intro.${benefit}`)}
                  </EvenText>
                  <Text style={styles.note}>{t(`loyalty.intro.${benefit}_desc`)}</Text>
                </>
              }
            />
          ))}
        </View>
        <View style={[styles.block, sharedStyles.dividerTop]}>
          <Text role="heading" style={fonts.style.tds_ui_font_body_semi}>
            {t('loyalty.intro.eligibility_to_apply')}
          </Text>
          <Text style={styles.note}>{`• ${t('loyalty.intro.eligibility_to_apply_criteria_1')}`}</Text>
          <Text style={styles.note}>{`• ${t('loyalty.intro.eligibility_to_apply_criteria_2')}`}</Text>
        </View>
      </ScrollView>
      <View style={[styles.block, sharedStyles.dividerTop]}>
        <ForNonMembers>
          <Button
            title={t('loyalty.intro.generate_membership_card')}
            onPress={() => onPressCreateTMID({ navigation, sessionId })}
          />
        </ForNonMembers>
      </View>
    </LoyaltyScreen>
  );
}

const styles = StyleSheet.create({
  top: {
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.bg_dashboard_header,
  },
  picture: { width: '100%', height: spaces.tds_global_space_135 },
  description: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_black },
  block: { gap: spaces.tds_global_space_4, padding: spaces.tds_global_space_16 },
  note: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_60 },
});
