import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlatList } from '@/design/lists/FlatList';
import { ListFooter, ScreenState } from '@/design/molecules/ScreenState';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import type { Paging } from '../../usePaging';
import { LuckyDrawNoCampaignsNTickets } from './LuckyDrawNoCampaignsNTickets';

/** The screen's banner and tab bar. They scroll together with the list of the chosen tab. */
export type ListTop = { header: ReactElement; tabBar: ReactElement };

type Props<Row> = ListTop & {
  tabName: string;
  /** Rendered between the tab bar and the rows. */
  lead?: ReactElement;
  rows: Row[];
  renderRow: (row: Row) => ReactElement;
  paging: Paging;
};

const TAB_BAR = 'tabBar';
const LEAD = 'lead';
/** The index of the tab bar in the list. The header has the index 0. */
const STICKY_TAB_BAR = [1];

/** The whole screen is one list, because a list inside a scroll view can't detect that its end is near. */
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
