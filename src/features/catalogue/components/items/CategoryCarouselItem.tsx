import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { WEBVIEW_SLUG_TYPE } from '@/configuration/constants/values';
import { PressableCustom } from '@/design/components/PressableCustom';
import { Tooltip } from '@/design/components/Tooltip/Tooltip';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { WebViewType } from '@/features/webView/constants';
import { TovakMail } from '@/icons/components/TovakMail';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { CAROUSEL_ITEM } from '../../metrics';
import { CategoryPicture, CategoryTitle } from './parts';

const { ITEM_WIDTH, ITEM_HEIGHT, IMAGE_SIZE } = CAROUSEL_ITEM;

type Props = {
  item: CategoriesContract;
  index: number;
  onPress: (item: CategoriesContract, index: number) => void;
  tovakMailUrl?: string;
  toolTipText?: string;
};

export function CategoryCarouselItem({ item, index, onPress, tovakMailUrl, toolTipText }: Props) {
  const isMail = !!tovakMailUrl && item.slug === WEBVIEW_SLUG_TYPE;
  const press = () =>
    isMail
      ? navigate(Routes.WebView, { type: WebViewType.directUrl, directUrl: tovakMailUrl })
      : onPress(item, index);

  return (
    <CategoryItemTooltipWrapper toolTipText={toolTipText}>
      <PressableCustom
        role="button"
        testID={`category_item_${item.slug}`}
        onPress={press}
        style={styles.item}
      >
        {isMail ? <TovakMail /> : <CategoryPicture uri={item.imageUrl} width={IMAGE_SIZE} />}
        <CategoryTitle style={styles.title}>{item.title}</CategoryTitle>
      </PressableCustom>
    </CategoryItemTooltipWrapper>
  );
}

/**
 * Shows a tooltip at its child until the customer taps anywhere. The tooltip appears again after the next mount, because the
 * tap is not stored.
 */
export function CategoryItemTooltipWrapper({
  toolTipText,
  children,
}: PropsWithChildren<{ toolTipText?: string }>) {
  return toolTipText ? <Introduction text={toolTipText}>{children}</Introduction> : children;
}

function Introduction({ text, children }: PropsWithChildren<{ text: string }>) {
  const [isVisible, setIsVisible] = useState(true);
  // Hides the tooltip when another screen opens, because the tooltip is rendered on top of the whole app.
  const isFocused = useIsFocused();
  return (
    <Tooltip
      text={text}
      placement="top"
      isVisible={isVisible && isFocused}
      hideCloseButton
      disabledAutoClose
      allowChildInteraction
      onClose={() => setIsVisible(false)}
    >
      {children}
    </Tooltip>
  );
}

const BONES = [
  { key: 'picture', width: IMAGE_SIZE, height: IMAGE_SIZE },
  { key: 'first', width: '100%', height: 12, marginTop: spaces.tds_global_space_4 },
  { key: 'second', width: '75%', height: 12, marginTop: spaces.tds_global_space_2 },
] as const;

export const CategoryCarouselItemSkeleton = () => (
  <CommonSkeletonPlaceholder layout={BONES} containerStyle={styles.item} />
);

const styles = StyleSheet.create({
  item: {
    width: ITEM_WIDTH,
    height: ITEM_HEIGHT,
    alignItems: 'center',
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_opacity_0,
  },
  title: { width: ITEM_WIDTH, marginTop: spaces.tds_global_space_4 },
});
