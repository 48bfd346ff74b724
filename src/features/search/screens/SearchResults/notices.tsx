import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { accessibility, pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useCategories } from '@/features/catalogue/hooks/useCategories';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import { SearchTrendingIcon } from '@/icons';
import { currentSearch, refine } from '../../connectors';
import { SEARCH_PERFORM_SOURCE_EVENT } from '../../constants';
import { reportNextSearch } from '../../events';
import { getAutoCategorisedCategoryName } from '../../filters/refinements';
import { showNormalOrderMessage } from '../../normalOrderMessage';

/** Repeats the search without the service's spelling correction, or without the category that the service chose. */
function searchWithout(
  routeName: string,
  sourceEvent: string,
  autoCorrect: boolean,
  autoCategorise: boolean,
) {
  reportNextSearch({ pageName: getCurrentPageName(routeName), sourceEvent });
  refine(currentSearch().searchValue ?? '', autoCorrect, autoCategorise);
}

type CorrectionProps = { typed?: string; corrected: string; found?: number };

/**
 * Tells the customer that the service corrected the search text. `found` is the number of results. Leave it out if the header
 * below shows the number.
 */
export function SearchAutoCorrect({ typed, corrected, found }: CorrectionProps) {
  const { t } = useTranslation();
  const route = useRoute();
  const onPressAutoCorrect = () =>
    searchWithout(route.name, SEARCH_PERFORM_SOURCE_EVENT.AUTOCORRECTION, false, true);
  return (
    <View style={styles.band}>
      <Text {...accessibility('autocorrect_message')} style={styles.text}>
        {`${t('search.label.showing')} `}
        {found !== undefined && <Text style={styles.strong}>{`${found} `}</Text>}
        {`${t('search.label.resultFor')} `}
        <Text style={styles.strong}>{`"${corrected}". `}</Text>
        {`${t('search.label.searchFor')} `}
        <Text
          role="link"
          {...accessibility('typo_searching_button')}
          style={[styles.text, styles.typed]}
          onPress={onPressAutoCorrect}
        >
          {typed}
        </Text>
        {` ${t('search.label.instead')}.`}
      </Text>
    </View>
  );
}

export function SearchAutoCategorisation({ slug }: { slug: string }) {
  const { t } = useTranslation();
  const route = useRoute();
  const name = getAutoCategorisedCategoryName(useCategories().categoriesList, slug);

  function onPresDonotBoost() {
    searchWithout(
      route.name,
      SEARCH_PERFORM_SOURCE_EVENT.AUTOCATEGORATION,
      currentSearch().autoCorrect,
      false,
    );
    showNormalOrderMessage();
  }

  return (
    <View style={styles.band}>
      <SearchTrendingIcon color={colors.tds_global_color_blue_30} />
      <Text {...accessibility('autocategorisation_v2_message')} style={[styles.text, sharedStyles.flex1]}>
        {t('search.label.displaying')}
        <Text style={styles.strong}>{` ${name} `}</Text>
        {t('search.label.productsFirst')}
      </Text>
      <Pressable role="button" {...pressTarget('turn_off')} hitSlop={12} onPress={onPresDonotBoost}>
        <Text style={[styles.strong, styles.turnOff]}>{t('search.label.turnOff')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  text: { ...fonts.style.tds_ui_font_subText_regular, color: colors.tds_global_color_grey_50, flexShrink: 1 },
  strong: fonts.style.tds_ui_font_subText_semi,
  typed: { color: colors.tds_global_color_red_90, textDecorationLine: 'underline' },
  turnOff: { color: colors.tds_global_color_blue_30 },
});
