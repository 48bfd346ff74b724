import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { PRODUCT_PAGE_SIZE } from '../../constants';

type Props = { title?: string; listLength: number; hasMore?: boolean };

/**
 * Shows the title and the number of products loaded so far. A "+" follows the number if `hasMore` is true or, without
 * `hasMore`, if the last page is full.
 */
export function ListHeader({ title, listLength, hasMore }: Props) {
  const { t } = useTranslation();
  const mayHaveMore = hasMore ?? (listLength > 0 && listLength % PRODUCT_PAGE_SIZE === 0);
  return (
    <View style={styles.header}>
      <Text role="heading" numberOfLines={2} style={fonts.style.tds_ui_font_heading_semi}>
        {title}
      </Text>
      <Text
        numberOfLines={2}
        style={styles.count}
      >{`${listLength}${mayHaveMore ? '+' : ''} ${t('global.items')}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    padding: spaces.tds_global_space_16,
    borderBottomWidth: 1,
    borderBottomColor: colors.tds_global_color_grey_20,
    backgroundColor: colors.tds_global_color_white,
  },
  count: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
});
