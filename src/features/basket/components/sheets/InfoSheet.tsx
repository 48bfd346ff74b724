import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EvenText } from '@/design/atoms/EvenText';
import { BottomSheet, type BottomSheetProps } from '@/design/components/BottomSheet';
import { spaces } from '@/design/tokens/spaces';
import { texts } from '../textStyles';

/** `onClose` is only called when the customer closes the sheet. */
export type SheetProps = { visible: boolean; onClose: () => void };

type Props = SheetProps & Omit<BottomSheetProps, 'onClose'> & { title: string };

/** The frame of the basket's info sheets: a title, a close icon and the content, which scrolls if it is too long. */
export function InfoSheet({ title, onClose, children, ...sheet }: PropsWithChildren<Props>) {
  return (
    <BottomSheet showCloseIcon dragFromTopOnly onDismiss={onClose} {...sheet}>
      <EvenText role="heading" style={[texts.title, styles.title]}>
        {title}
      </EvenText>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.blocks}>
        {children}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: -spaces.tds_global_space_12,
    marginRight: spaces.tds_global_space_36,
    marginBottom: spaces.tds_global_space_16,
  },
  blocks: { gap: spaces.tds_global_space_16, paddingBottom: spaces.tds_global_space_16 },
});
