/*
 * Supplies gallery stories for the two kinds of bottom sheet, `BottomSheet` and `GBottomSheet`.
 * `first` and `second` each turn a set of sheet props into a full-screen story. Both put the sheet
 * inside `Host`, which owns the visible state, offers a button to open the sheet again and shows
 * how often `onClose` was called. The sheet's content closes it either through `Host` or through
 * the `close` function that `GBottomSheet` hands out.
 */
import { BottomSheetFlatList, BottomSheetFooter } from '@gorhom/bottom-sheet';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/icons';
import { Text } from '../atoms/Text';
import { sharedStyles } from '../sharedStyles';
import { inLanguage, type Story } from '../story';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { Button } from './Button';
import { GBottomSheet, type GBottomSheetProps } from './GBottomSheet';
import { withBottomSheet } from './GBottomSheet/withBottomSheet';
import { IconButton } from './IconButton';
import { Input } from './Input';

/**
 * Made once, outside any component: wrapping during render would create a new component type each
 * time, and React would remount the field.
 */
const SheetInput = withBottomSheet(Input);
const LISTS = Array.from({ length: 30 }, (_, index) => index + 1);

type Control = { visible: boolean; onClose: () => void; hide: () => void };

/** Opens and closes a sheet as a screen would, and counts how often the sheet calls `onClose`. */
function Host({ children }: { children: (control: Control) => ReactNode }) {
  // The sheet is open as soon as the story appears.
  const [visible, setVisible] = useState(true);
  const [closings, setClosings] = useState(0);
  const hide = () => setVisible(false);
  // The updater form counts each call, so a sheet that calls `onClose` twice for one closing shows
  // 2.
  const onClose = () => {
    hide();
    setClosings((count) => count + 1);
  };
  return (
    <View style={styles.block}>
      <Button outline title={inLanguage('Open', 'เปิด')} onPress={() => setVisible(true)} />
      <Text testID="closings">{closings}</Text>
      {children({ visible, onClose, hide })}
    </View>
  );
}

const Delivery = ({ onDone }: { onDone: () => void }) => (
  <View style={styles.stack}>
    <Text style={fonts.style.tds_ui_font_heading_h3_semi}>
      {inLanguage('Delivery options', 'ตัวเลือกการจัดส่ง')}
    </Text>
    <Text style={fonts.style.tds_ui_font_body_regular}>
      {inLanguage(
        'Order before 16:00 and your goods arrive on the next working day.',
        'สั่งซื้อก่อน 16:00 น. รับสินค้าได้ในวันทำการถัดไปที่หน้าร้านของคุณ',
      )}
    </Text>
    <Button title={inLanguage('Got it', 'เข้าใจแล้ว')} onPress={onDone} />
  </View>
);

/**
 * The key is needed where `LongList` maps over the numbers.
 */
const listRow = (number: number) => (
  <Text
    key={number}
    style={[styles.row, sharedStyles.divider]}
  >{`${inLanguage('Weekly order', 'รายการสั่งประจำสัปดาห์')} ${number}`}</Text>
);

/**
 * `hide` is taken out of the control so that it does not reach `BottomSheet` as a prop. The
 * default content uses it to close the sheet without adding to the count itself; a count that
 * still rises comes from the sheet's own call to `onClose`.
 */
const first = (name: string, { children, ...props }: Partial<BottomSheetProps>): Story => ({
  name,
  fullScreen: true,
  render: () => (
    <Host>
      {({ hide, ...control }) => (
        <BottomSheet {...control} {...props}>
          {children ?? <Delivery onDone={hide} />}
        </BottomSheet>
      )}
    </Host>
  ),
});

/**
 * `Host` supplies `visible` and `onClose`, so the type keeps a story from overriding them.
 */
const second = (name: string, props: Omit<GBottomSheetProps, 'visible' | 'onClose'>): Story => ({
  name,
  fullScreen: true,
  render: () => (
    <Host>{({ visible, onClose }) => <GBottomSheet visible={visible} onClose={onClose} {...props} />}</Host>
  ),
});

/**
 * Takes `close` first and returns the function that draws the handle, which is the shape
 * `renderHandleComponent` expects.
 */
const titleHandle = (close: () => void) => () => (
  <View style={styles.handle}>
    <Text style={fonts.style.tds_ui_font_heading_h3_semi}>{inLanguage('Your lists', 'รายการของคุณ')}</Text>
    <IconButton aria-label="Close" icon={<CloseIcon />} onPress={close} />
  </View>
);

/**
 * Renders all 30 rows at once in a plain `ScrollView`, unlike the `BottomSheetFlatList` story
 * below.
 */
const LongList = () => <ScrollView>{LISTS.map(listRow)}</ScrollView>;

export const stories: Story[] = [
  first('plain', {}),
  first('close icon', {
    showCloseIcon: true,
    showDraggableIcon: false,
    closeIconAccessibilityId: 'close',
    closeOnPressMask: false,
    closeOnPressBack: false,
  }),
  first('top button', {
    showTopCloseButton: true,
    dragFromTopOnly: true,
    backgroundOpacity: 0.8,
    animationType: 'slide',
  }),
  first('long list', { children: <LongList /> }),
  second('second generation', {
    contentContainerStyle: { padding: spaces.tds_global_space_16 },
    // Here the button closes through the sheet's own `close`, not through `Host`'s `hide`.
    children: (close) => <Delivery onDone={close} />,
  }),
  second('second generation with a field', {
    contentContainerStyle: { padding: spaces.tds_global_space_16 },
    renderHandleComponent: titleHandle,
    children: () => <SheetInput inputId="name" label={inLanguage('List name', 'ชื่อรายการ')} />,
  }),
  second('second generation with a list', {
    scrollableContent: true,
    maxDynamicContentSize: 600,
    renderHandleComponent: titleHandle,
    // The inner function receives the footer's position props, which must be spread onto
    // `BottomSheetFooter` for it to stay at the sheet's bottom edge.
    renderFooterComponent: (close) => (footer) => (
      <BottomSheetFooter {...footer}>
        <View style={styles.block}>
          <Button title={inLanguage('Save', 'บันทึก')} onPress={close} />
        </View>
      </BottomSheetFooter>
    ),
    children: () => (
      <BottomSheetFlatList
        data={LISTS}
        renderItem={({ item }: { item: number }) => listRow(item)}
        contentContainerStyle={styles.list}
      />
    ),
  }),
];

/**
 * The footer lies over the list, so `list` has a large bottom padding that lets the last row
 * scroll clear of the button.
 */
const styles = StyleSheet.create({
  block: { padding: spaces.tds_global_space_16, backgroundColor: colors.tds_global_color_white },
  stack: { gap: spaces.tds_global_space_16 },
  row: { ...fonts.style.tds_ui_font_body_regular, paddingVertical: spaces.tds_global_space_12 },
  list: { paddingHorizontal: spaces.tds_global_space_16, paddingBottom: spaces.tds_global_space_80 },
  handle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spaces.tds_global_space_16,
  },
});
