/*
 * Shows the size of the Redux store in a row of the debug menu and opens a sheet with a more
 * detailed report. Both are snapshots: the size is measured once after mounting, and the report is
 * built once when the details mount, so neither follows later changes to the store.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { Row, RowButton } from './Row';
import { Sheet } from './Sheet';
import { analyzeJsonSize, storeSizeInMB } from './storeSize';

const REPORT_DEPTH = 2;
// Splits the report into blocks, because phones can't display very long texts.
const BLOCK = /[\s\S]{1,10000}/g;

export function ReduxStoreSize() {
  const [size, setSize] = useState('');
  const [showsDetails, setShowsDetails] = useState(false);
  const close = () => setShowsDetails(false);

  // Measures after the first render, so the row appears at first without a size. A result of
  // 1.2345 is shown as `1.23 MB`.
  useEffect(() => setSize(`${storeSizeInMB().toFixed(2)} MB `), []);

  return (
    <>
      <Row title="Size of Redux store">
        <Text style={fonts.style.tds_ui_font_footnote_semi}>{size}</Text>
        <RowButton title="Details" onPress={() => setShowsDetails(true)} />
      </Row>
      <Sheet testID="store_size_details" visible={showsDetails} onClose={close}>
        <StoreSizeDetailsModal onRequestClose={close} />
      </Sheet>
    </>
  );
}

function StoreSizeDetailsModal({ onRequestClose }: { onRequestClose: () => void }) {
  // Takes the store itself instead of a selector, so that changes to the state don't render the
  // long report again.
  const store = useStore<RootState>();
  // The pattern also matches line breaks, so no character is lost: 25,000 characters give blocks
  // of 10,000, 10,000 and 5,000. `match` returns `null` for an empty report, hence the empty list.
  const [blocks] = useState(() => analyzeJsonSize(store.getState(), REPORT_DEPTH).match(BLOCK) ?? []);

  return (
    <>
      <ScrollView contentContainerStyle={styles.report}>
        {blocks.map((block) => (
          <Text key={block} style={styles.block}>
            {block}
          </Text>
        ))}
      </ScrollView>
      <Button title="Close" style={styles.close} onPress={onRequestClose} />
    </>
  );
}

const styles = StyleSheet.create({
  report: { padding: spaces.tds_global_space_16 },
  block: { ...fonts.style.tds_ui_font_body_regular, lineHeight: 24 },
  close: { margin: spaces.tds_global_space_16 },
});
