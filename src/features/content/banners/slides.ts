import type {
  CategoriesContract,
  ConfigurableBannerContract,
} from '@/clients/library/pageStructure/contracts';
import type { AppNavigation } from '@/navigation/types';
import { onNavigateBannerTargetType } from '../pressRouting';

function flatten({ name, target, format }: ConfigurableBannerContract, index: number) {
  return {
    id: `${name}_${index}`,
    title: name,
    imageUrl: format?.appImageUrl,
    targetType: target?.targetType,
    pageHandle: target?.pageHandle,
    categoryHandle: target?.categoryHandle,
    productId: target?.productId,
    collectionId: target?.collectionId,
    collectionName: target?.collectionName,
    externalPageUrl: target?.externalPageUrl,
    formatType: format?.formatType,
    header: format?.header,
    subheader: format?.subheader,
    code: format?.code,
    subtitle: format?.subtitle,
    backgroundColour: format?.backgroundColour,
    isDarkText: format?.isDarkText,
  };
}

/**
 * A banner in which the fields of `target` and `format` are direct fields. Analytics events about banners contain all these
 * fields.
 */
export type ConfigurableBannerItem = ReturnType<typeof flatten>;

/** Removes banners without a picture. The ids of the remaining banners still contain their index in the full list. */
export const getMappedConfigurableBanners = (banners: readonly ConfigurableBannerContract[]) =>
  banners.map(flatten).filter(({ imageUrl }) => imageUrl);

export function getConfigurableBannerV2Slider(
  item: ConfigurableBannerItem,
  index: number,
  categories: CategoriesContract[],
  trackClick: (item: ConfigurableBannerItem, position: number) => void,
  navigation: AppNavigation,
  sourceEvent?: string,
) {
  const { id, title, backgroundColour, code, formatType, header, isDarkText, subheader, subtitle } = item;
  const track = () => trackClick(item, index);
  return {
    ...{ id, title, backgroundColour, code, formatType, header, isDarkText, subheader, subtitle },
    image: item.imageUrl,
    onPress: onNavigateBannerTargetType({ target: item, index, categories, navigation, sourceEvent, track }),
  };
}

export type ConfigurableBannerSlide = ReturnType<typeof getConfigurableBannerV2Slider>;
