/*
 * Provides the common layout for the entries of the debug menu, so that flags, commands and
 * environments line up. The caller passes the control as `children`.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';

/** A row of the debug menu, with a title on the left and a control on the right. */
export function Row({ title, note, children }: PropsWithChildren<{ title: string; note?: string }>) {
  // The text column takes all the free width, which pushes the control to the right edge. An empty
  // note is left out, like a missing one.
  return (
    <View style={styles.row}>
      <View style={sharedStyles.flex1}>
        <Text style={styles.title}>{title}</Text>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
      {children}
    </View>
  );
}

/**
 * The type admits only `title` and `onPress`, so callers can't override the size or the style.
 */
export const RowButton = (props: { title: string; onPress: () => void }) => (
  <Button small outline style={styles.button} {...props} />
);

/**
 * `minHeight` lets a row grow for a note or a wrapped title.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingVertical: spaces.tds_global_space_4,
  },
  title: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_black },
  note: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
  button: { minWidth: 96 },
});
