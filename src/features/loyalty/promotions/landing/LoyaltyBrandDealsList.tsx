import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { FlatList } from '@/design/lists/FlatList';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { Header } from '@/navigation/headers/Header';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { Events } from '../events';
import { useRunningOffers } from '../hooks/useRunningOffers';
import { BrandPromotionItem } from './BrandPromotionItem';

const COLUMNS = IS_NARROW_SCREEN ? 2 : 3;
const GAP = spaces.tds_global_space_16;

export function LoyaltyBrandDealsList({
  navigation,
  route: { params },
}: ScreenProps<typeof Routes.LoyaltyBrandDealsList>) {
  const offers = useRunningOffers(params?.brandPromotionData);
  const width = (useWindowDimensions().width - (COLUMNS + 1) * GAP) / COLUMNS;
  return (
    <View style={styles.screen}>
      <Header navigation={navigation} options={{ title: params?.title ?? '' }} headerRightDisabled />
      <FlatList
        data={offers}
        numColumns={COLUMNS}
        renderItem={({ item, index }) => (
          <BrandPromotionItem
            item={item}
            index={index}
            width={width}
            entryPoint={Events.MEGA_LANDING_PAGE_BRAND_PROMOTION_LIST_ENTRY}
          />
        )}
        keyboardShouldPersistTaps="handled"
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white },
  grid: { gap: spaces.tds_global_space_20, padding: GAP, paddingBottom: spaces.tds_global_space_100 },
  row: { gap: GAP },
});
