import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useComposedEventHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import {
  type FlexiPageStructureModel,
  FlexiPageComponents as Kind,
} from '@/clients/library/pageStructure/contracts';
import { HEADER_HEIGHT } from '@/configuration/constants/layout';
import { CAMPAIGNS_SIGN_UP_V3_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { selectRecord } from '@/core/records';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { useLoadWhen } from '@/core/useLoadWhen';
import { spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { InViewContext } from '@/design/components/InView';
import { Rows } from '@/design/lists/Rows';
import { ScreenState } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { FlexiPageStructureItem } from '@/features/content/FlexiPageStructureItem';
import { MeasuredRow } from '@/features/content/MeasuredRow';
import { useDrawnRows } from '@/features/content/useDrawnRows';
import { getPageComponents } from '@/features/home/pageStructure';
import { ChevronLeftIcon } from '@/icons';
import { useOnFocus } from '@/navigation/hooks/useOnFocus';
import { popScreen } from '@/navigation/popScreen';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { getLoyaltyMegaLandingStructureAction } from '../../actions';
import { CampaignSignUpBanner } from '../../campaigns/signUp/CampaignSignUpBanner';
import { BRAND_PROMOTION_ITEMS_TO_SHOW_ON_HORIZONTAL_SCROLL } from '../../constants';
import { selectLoyaltyMegaLandingStructure } from '../../selectors';
import { BrandPromotionsSection } from './BrandPromotionsSection';
import { MegaLandingPageHeader } from './MegaLandingPageHeader';

const TOP_HEADER_HEIGHT = 150;

/** The sections that look the same here as on all other content pages. */
const CONTENT_KINDS = [
  Kind.PARTNER_LOGOS,
  Kind.IN_BETWEEN_BANNERS,
  Kind.HOT_DEALS,
  Kind.SINGLE_BANNER,
  Kind.RECENT_ORDERS,
  Kind.CATEGORIES,
  Kind.CAROUSEL,
];

export function LoyaltyMegaLanding({
  navigation,
  route: { params },
}: ScreenProps<typeof Routes.LoyaltyMegaLanding>) {
  const dispatch = useDispatch();
  const enableInView = useIsFocused();
  const { data, loading } = useAppSelector(selectLoyaltyMegaLandingStructure);
  const sections = getPageComponents(data);
  const flexiPageHandle = params?.flexiPageHandle;
  const standing = useAppSelector(selectRecord(`loyalty page ${flexiPageHandle ?? ''}`));
  const load = () => getLoyaltyMegaLandingStructureAction({ flexiPageHandle });
  useLoadWhen(true, load, [flexiPageHandle]);
  useOnFocus(() => dispatch(setTabNavigationBarHidden(false)));

  const offset = useSharedValue(0);
  const drawing = useDrawnRows(sections.length, 0);
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  const onScroll = useComposedEventHandler([followScroll, drawing.onScroll]);

  return (
    <InViewContext value={{ enableInView }}>
      <Animated.ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        <ScreenState
          isEmpty={sections.length === 0}
          {...progressOf(standing)}
          onRetry={() => dispatch(load())}
        >
          <Rows of={sections} keyOf={(section, index) => `${section.component}${index}`}>
            {(section, index) => (
              <PageSection
                {...{ section, index, loading }}
                isDrawn={drawing.isDrawn(index)}
                onHeight={drawing.onHeight}
              />
            )}
          </Rows>
        </ScreenState>
      </Animated.ScrollView>
      <FadingBar title={params?.title} offset={offset} onBack={() => popScreen(navigation)} />
    </InViewContext>
  );
}

function PageSection({
  section,
  index,
  loading,
  isDrawn,
  onHeight,
}: {
  section: FlexiPageStructureModel;
  index: number;
  loading: boolean;
  isDrawn: boolean;
  onHeight: (row: number, height: number) => void;
}) {
  const invitesToCampaigns = useFeatureToggle(CAMPAIGNS_SIGN_UP_V3_ENABLED);
  if (section.component === Kind.HEADER && section.data)
    return (
      <>
        <MegaLandingPageHeader headerData={section.data} />
        {invitesToCampaigns && (
          <View style={styles.aboveNextCard}>
            <CampaignSignUpBanner />
          </View>
        )}
      </>
    );
  if (section.component === Kind.BRAND_PROMOTION)
    return (
      <BrandPromotionsSection
        itemsToShowOnHorizontalScroll={BRAND_PROMOTION_ITEMS_TO_SHOW_ON_HORIZONTAL_SCROLL}
        title={section.title ?? ''}
        brandDealsData={section.data ?? []}
      />
    );
  if (!CONTENT_KINDS.includes(section.component)) return null;
  return (
    <MeasuredRow row={index} onHeight={onHeight}>
      <FlexiPageStructureItem
        flexiPageItem={section}
        isDrawn={isDrawn}
        flexiPageItemIndex={index}
        loading={loading}
        pageName={Routes.LoyaltyMegaLanding}
      />
    </MeasuredRow>
  );
}

/** The header bar. It is transparent over the picture at the top, and turns white when the page is scrolled. */
function FadingBar({
  title,
  offset,
  onBack,
}: {
  title?: string;
  offset: SharedValue<number>;
  onBack: () => void;
}) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, TOP_HEADER_HEIGHT], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <View style={[styles.bar, { paddingTop: top, height: top + HEADER_HEIGHT }]}>
      <Animated.View style={[styles.ground, sharedStyles.divider, fade]} />
      <IconButton
        accessibilityId="header_back_icon"
        {...spokenName(t('global.back'))}
        icon={<ChevronLeftIcon size={24} color={colors.tds_global_color_black} />}
        onPress={onBack}
      />
      <Text role="heading" numberOfLines={1} style={[sharedStyles.headerTitleStyle, styles.title]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.tds_global_color_white },
  content: { flexGrow: 1, paddingBottom: spaces.tds_global_space_100 },
  aboveNextCard: { zIndex: 1 },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.tds_global_space_16,
  },
  ground: {
    position: 'absolute',
    inset: 0,
    backgroundColor: colors.tds_global_color_white,
    boxShadow: '0 4px 12px #00000014',
  },
  title: { flex: 1, marginRight: spaces.tds_global_space_24, textAlign: 'center' },
});
