import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlatList } from '@/design/lists/FlatList';
import { ListFooter, ScreenState } from '@/design/molecules/ScreenState';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import type { Paging } from '../../usePaging';
import { LuckyDrawNoCampaignsNTickets } from './LuckyDrawNoCampaignsNTickets';

/** The screen's banner and tab bar, which scroll with either tab's list. */
export type ListTop = { header: ReactElement; tabBar: ReactElement };

type Props<Row> = ListTop & {
  tabName: string;
  /** Between the tab bar and the rows. */
  lead?: ReactElement;
  rows: Row[];
  renderRow: (row: Row) => ReactElement;
  paging: Paging;
};

const TAB_BAR = 'tabBar';
const LEAD = 'lead';
/** The header counts as the first. */
const STICKY_TAB_BAR = [1];

/** One list for the whole screen: a list inside a scroll view could not tell when its end comes near. */
export function DrawList<Row extends { id: string }>({
  header,
  tabBar,
  tabName,
  lead,
  rows,
  renderRow,
  paging,
}: Props<Row>) {
  const { bottom } = useSafeAreaInsets();
  const lines: (Row | typeof TAB_BAR | typeof LEAD)[] = [TAB_BAR, LEAD, ...rows];
  return (
    <FlatList
      testID={tabName}
      data={lines}
      keyExtractor={(line) => (typeof line === 'string' ? line : line.id)}
      renderItem={({ item }) =>
        item === TAB_BAR ? tabBar : item === LEAD ? (lead ?? null) : renderRow(item)
      }
      stickyHeaderIndices={STICKY_TAB_BAR}
      onEndReached={paging.onEndReached}
      onEndReachedThreshold={0.5}
      style={styles.list}
      contentContainerStyle={{ paddingBottom: bottom + spaces.tds_global_space_16 }}
      ListHeaderComponent={header}
      ListFooterComponent={
        <ScreenState
          {...paging}
          isEmpty={rows.length === 0}
          empty={<LuckyDrawNoCampaignsNTickets tabName={tabName} />}
        >
          <ListFooter {...paging} />
        </ScreenState>
      }
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: colors.tds_global_color_white } });
