import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { BrandPromotionModel } from '@/clients/library/pageStructure/models';
import { CentredText } from '@/design/atoms/CentredText';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { PressableCustom } from '@/design/components/PressableCustom';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { texts } from '@/features/basket/components/textStyles';
import { LoyaltyPointsIconV3 } from '@/icons';
import type { AppNavigation } from '@/navigation/types';
import { handleBrandPromotionClick } from './openBrandPromotion';

export const ITEM_WIDTH = 100;
export const ITEM_HEIGHT = 180;
const IMAGE_CONTAINER = 100;

export const PointsPill = ({
  points,
  iconSize,
}: {
  points: BrandPromotionModel['points'];
  iconSize: number;
}) => (
  <View style={styles.pill}>
    <LoyaltyPointsIconV3 size={iconSize} />
    <Text numberOfLines={1} ellipsizeMode="clip" style={[texts.medium, texts.bold, texts.shrinking]}>
      {points}
    </Text>
  </View>
);

type Props = {
  item: BrandPromotionModel;
  index: number;
  /** The list that contains this card, for analytics. */
  entryPoint: string;
  width?: number;
};

export function BrandPromotionItem({ item, index, entryPoint, width = ITEM_WIDTH }: Props) {
  const { navigate } = useNavigation<AppNavigation>();
  return (
    <PressableCustom
      role="button"
      testID="brand_promotion"
      style={[styles.card, { width }]}
      onPress={() => handleBrandPromotionClick(item, index, entryPoint, navigate)}
    >
      <View style={{ width, height: IMAGE_CONTAINER, backgroundColor: item.bgColor ?? undefined }}>
        <ResizedImage
          source={item.logo ? { uri: item.logo } : null}
          width={IMAGE_CONTAINER}
          height={IMAGE_CONTAINER}
          resizeMode="contain"
          priority="low"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={[styles.overlap, { maxWidth: width - 30 }]}>
        <PointsPill points={item.points} iconSize={17} />
      </View>
      <CentredText numberOfLines={2} style={[texts.smallSemi, styles.words]}>
        {item.shortDescription}
      </CentredText>
      <Text numberOfLines={1} style={[fonts.style.tds_ui_font_grey_text_regular, styles.words]}>
        {item.brandName}
      </Text>
    </PressableCustom>
  );
}

const BONES = [
  { key: 'logo', width: IMAGE_CONTAINER, height: IMAGE_CONTAINER },
  ...(['75%', '100%', '75%'] as const).map((width) => ({ key: 'line', width, height: 12 })),
];

export const ItemSkeleton = () => <CommonSkeletonPlaceholder layout={BONES} containerStyle={styles.bones} />;

const styles = StyleSheet.create({
  card: {
    height: ITEM_HEIGHT,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_16,
    borderColor: colors.tds_global_color_grey_20,
  },
  overlap: { marginTop: -spaces.tds_global_space_12, marginBottom: spaces.tds_global_space_4 },
  pill: {
    minWidth: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_6,
    paddingVertical: spaces.tds_global_space_2,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_yellow_5,
  },
  words: { maxWidth: '100%', paddingHorizontal: spaces.tds_global_space_4, textAlign: 'center' },
  bones: { width: ITEM_WIDTH, height: ITEM_HEIGHT, alignItems: 'center', gap: spaces.tds_global_space_4 },
});
