import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { FlatList } from '@/design/lists/FlatList';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { offersExpress, subdistrictName, toLocation } from '@/features/location/areas';
import { DEFAULT_NOT_DELIVERABLE, DEFAULT_SOON, type StoreArea } from '@/features/location/types';
import { ExpressIcon } from '@/icons';
import { useLanguage } from '@/localisation/locale';
import type { TextKey } from '@/localisation/translator';
import { AreaRow } from '../AreaRow';
import { listStyles, ROW_ICON_SIZE } from '../listStyles';

const REFUSALS = new Map<string, TextKey>([
  [DEFAULT_SOON, 'multistore.label.soon'],
  [DEFAULT_NOT_DELIVERABLE, 'multistore.message.outsideOfDeliveryArea'],
]);

type Search = { searchText: string; onChoose: (area: StoreArea) => void };

export function SearchResults({ areas, ...search }: Search & { areas: StoreArea[] }) {
  const { t } = useTranslation();
  return (
    <View testID="subdistrict_column" style={[styles.panel, sharedStyles.shadowTabBar]}>
      <Text style={listStyles.caption}>{t('multistore.label.SearchResult')}</Text>
      <FlatList
        testID="zipcode_subdistrict_dropdown"
        data={areas}
        keyExtractor={({ sID }, position) => `${sID}_${position}`}
        renderItem={({ item }) => <ResultRow area={item} {...search} />}
        keyboardShouldPersistTaps="handled"
        // On Android, the keyboard covers the end of the list.
        keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
        automaticallyAdjustKeyboardInsets
      />
    </View>
  );
}

function ResultRow({ area, searchText, onChoose }: Search & { area: StoreArea }) {
  const { t } = useTranslation();
  const name = subdistrictName(toLocation(area), useLanguage());
  const refusal = REFUSALS.get(area.status);
  const text = `${area.z}, ${name}${refusal ? ` ${t(refusal)}` : ''}`;
  const start = text.toLowerCase().indexOf(searchText.toLowerCase());
  const end = start + searchText.length;

  return (
    <AreaRow id="subdistrict_row" disabled={Boolean(refusal)} onPress={() => onChoose(area)}>
      {offersExpress(area) && <ExpressIcon size={ROW_ICON_SIZE} />}
      <Text
        {...accessibility('subdistrict_txt')}
        style={[listStyles.text, refusal && listStyles.unavailable]}
      >
        {start < 0 ? (
          text
        ) : (
          <>
            {text.slice(0, start)}
            <Text style={styles.match}>{text.slice(start, end)}</Text>
            {text.slice(end)}
          </>
        )}
      </Text>
    </AreaRow>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    margin: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
    elevation: 4,
  },
  match: { fontFamily: fonts.family.notoSans.bold },
});
