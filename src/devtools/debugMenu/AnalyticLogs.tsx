/*
 * Shows the recorded analytics events in a sheet, with a search by event name and a button that
 * copies an event's properties. The records come from the Redux store, while the search text and
 * the open card are local and are lost when the sheet unmounts. Closing goes through the store:
 * `DebugTools` reads the flag there and renders the debug menu instead.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { withoutSecrets } from '@/core/describeFailure';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { Input } from '@/design/components/Input';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { INITIAL_NUMBER_TO_RENDER } from '@/features/product/constants';
import { CopyIcon } from '@/icons';
import { clipboard } from '@/platform/clipboard';
import { removeEventAction } from '@/tracking/actions';
import { analyticsLogAction } from '../actions';
import type { LogRecord } from '../reducer';
import { Sheet, SheetHeader } from './Sheet';
import { isEventFound } from './search';

/**
 * Both the text on the card and the copied text come from here, so both pass through
 * `withoutSecrets`. A new way to show or export properties needs the same step. A record without
 * properties gives an empty text. If `withoutSecrets` returns `{ id: 7 }`, the result has three
 * lines, with `"id": 7` indented by two spaces.
 */
const propertiesText = ({ properties }: LogRecord) =>
  properties ? JSON.stringify(withoutSecrets(properties), null, 2) : '';

export function AnalyticLogs() {
  const dispatch = useDispatch();
  const records = useAppSelector((state) => state.analyticsEvents.data);
  const [searchText, setSearchText] = useState('');
  // Remembers the card by `uid` and not by position, so that the same record stays open when the
  // search or a new event moves it in the list.
  const [openUid, setOpenUid] = useState<number>();
  // The action carries no target state, and the debug menu dispatches the same one to open the
  // log. Dispatch it here only while the log is open.
  const close = () => dispatch(analyticsLogAction());

  // The list is filtered again on each render, and only event names are searched, not properties.
  // `keyboardShouldPersistTaps` lets a tap reach a card while the keyboard is open; by default,
  // the first tap would only close the keyboard.
  return (
    <Sheet testID="analytics_log" onClose={close}>
      <SheetHeader
        title="Analytics Log"
        onClose={close}
        left={
          <Pressable role="button" hitSlop={20} onPress={() => dispatch(removeEventAction({}))}>
            <Text style={styles.clear}>Clear</Text>
          </Pressable>
        }
      />
      <Input
        inputId="searchText"
        placeholder="Search Event"
        autoCapitalize="none"
        autoCorrect={false}
        containerStyle={styles.search}
        value={searchText}
        onChangeText={setSearchText}
      />
      <FlatList
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        initialNumToRender={INITIAL_NUMBER_TO_RENDER}
        data={records.filter(({ eventName }) => isEventFound(eventName, searchText))}
        keyExtractor={({ eventName }, position) => `${eventName}${position}`}
        renderItem={({ item }) => (
          <RecordCard
            record={item}
            isOpen={item.uid === openUid}
            onPress={() => setOpenUid(item.uid === openUid ? undefined : item.uid)}
          />
        )}
      />
    </Sheet>
  );
}

/**
 * The card keeps no state. The parent compares the `uid` values, so opening one card closes the
 * previous one.
 */
type CardProps = { record: LogRecord; isOpen: boolean; onPress: () => void };

function RecordCard({ record, isOpen, onPress }: CardProps) {
  // `accessible={false}` keeps the card from being merged into one element for screen readers,
  // which would hide the copy button. `insertDate` goes through `JSON.stringify` because React
  // can't render an object such as a `Date` as text.
  return (
    <Pressable accessible={false} style={styles.card} onPress={onPress}>
      <View style={styles.firstLine}>
        <View style={styles.heading}>
          <Text style={styles.name}>{record.eventName}</Text>
          <Text style={styles.time}>{JSON.stringify(record.insertDate)}</Text>
        </View>
        <IconButton
          aria-label="Copy"
          hitSlop={spaces.tds_global_space_12}
          icon={<CopyIcon />}
          onPress={() => clipboard.setString(propertiesText(record))}
        />
      </View>
      {isOpen && <Text style={fonts.style.tds_ui_font_footnote_regular}>{propertiesText(record)}</Text>}
    </Pressable>
  );
}

/**
 * In the heading, `flexWrap` moves the time below a long event name, and `flexShrink` lets that
 * name wrap inside the card.
 */
const styles = StyleSheet.create({
  clear: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_red },
  search: { marginTop: spaces.tds_global_space_16, marginHorizontal: spaces.tds_global_space_16 },
  list: { paddingHorizontal: spaces.tds_global_space_16, paddingVertical: spaces.tds_global_space_8 },
  card: {
    gap: spaces.tds_global_space_8,
    marginBottom: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_12 },
  heading: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: spaces.tds_global_space_8,
  },
  name: { ...fonts.style.tds_ui_font_subText_bold, flexShrink: 1 },
  time: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
});
