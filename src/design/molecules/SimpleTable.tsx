import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { sharedStyles } from '../sharedStyles';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';

export function SimpleTable({ data }: { data: readonly (readonly ReactNode[])[] }) {
  return (
    <View style={styles.table}>
      {data.map((cells, row) => (
        <View key={row} style={row < data.length - 1 && sharedStyles.divider}>
          <View style={styles.row}>
            {cells.map((cell, column) => (
              <Fragment key={column}>{cell}</Fragment>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: {
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_8,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: spaces.tds_global_space_10,
    marginHorizontal: spaces.tds_global_space_12,
  },
});
