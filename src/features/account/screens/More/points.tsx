import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { HOME_PAGE_SKELETON_LOADER_FlAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { Image } from '@/design/atoms/Image';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { LoyaltyPointsTag, POINTS_TAG_WIDTH } from '@/features/loyalty/components/LoyaltyPointsTag';
import { selectBalance } from '@/features/loyalty/selectors';
import { selectHasLinkedTovakMemberCard } from '@/features/membership/selectors';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';

/**
 * Returns the text and the action of the points button. A press opens the loyalty dashboard or, without a linked card, the
 * introduction.
 */
function usePoints() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Shows "-" if the balance failed to load.
  const points = useAppSelector(selectBalance) ?? '-';
  const loading = useAppSelector((state) => state.loyalty.data.loading);
  const skeletonLoader = useFeatureToggle(HOME_PAGE_SKELETON_LOADER_FlAG);
  const isLinked = useAppSelector(selectHasLinkedTovakMemberCard);

  function onPress() {
    const { DASHBOARD_START, DASHBOARD_NON_MEMBER } = AnalyticsEvents.Loyalty;
    dispatch(
      isLinked
        ? trackSDKEventAction(DASHBOARD_START, { entryPoint: Routes.More })
        : trackSDKEventAction(DASHBOARD_NON_MEMBER, { tovakCard: '', entryPoint: Routes.Shopping }),
    );
    if (loading) return;
    const dashboard = { screen: Routes.LoyaltyReview, params: { previousRoute: Routes.Shopping } };
    navigate(Routes.Loyalty, isLinked ? dashboard : { screen: Routes.LoyaltyIntro });
  }

  return { text: isLinked ? String(points) : t('loyalty.label.points'), loading, skeletonLoader, onPress };
}

export function PointsTag() {
  const points = usePoints();
  return <LoyaltyPointsTag isTextOnly {...points} />;
}

export function PointsBadge() {
  const { t } = useTranslation();
  const { onPress, ...tag } = usePoints();

  return (
    <Pressable role="link" testID="points_badge" onPress={onPress} style={styles.badge}>
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text style={styles.title}>{t('more.vka.badge.point')}</Text>
          <Image
            source={imageAssets.chevronRightIcon}
            tintColor={colors.tds_global_color_grey_60}
            contentFit="contain"
            style={styles.chevron}
          />
        </View>
        <View style={styles.tag}>
          <LoyaltyPointsTag isTextOnly {...tag} />
        </View>
      </View>
      <Image source={imageAssets.newPoint} contentFit="contain" style={styles.coin} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...sharedStyles.shadow,
    elevation: 4,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_16,
    marginTop: -spaces.tds_global_space_28,
    marginLeft: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.tds_global_color_white,
  },
  // A minimum width, so that the coin does not move when the balance is loaded.
  texts: { minWidth: POINTS_TAG_WIDTH },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  title: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_60 },
  chevron: { width: 8, height: 8 },
  tag: {
    height: spaces.tds_global_space_24,
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  coin: { width: 32, height: 32 },
});
