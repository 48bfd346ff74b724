/*
 * Draws a voucher code between a tag icon and an optional close icon, all inside one pressable.
 * The presence of `onClose` decides whether it acts as a button, shows the close icon and reacts
 * to taps, while `useBusy` dims and disables it during the removal.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { CloseSmIcon, TagSmIcon } from '@/icons';
import { texts } from './textStyles';
import { useBusy } from './useBusy';

/** A voucher's code as a tag. With `onClose`, a tap on the tag removes the voucher. */
export function VoucherText({ text, onClose }: { text?: string; onClose?: () => unknown }) {
  // The arrow function returns the result of `onClose`, so that `run` can await a promise. With
  // braces and no return, the tag would become tappable again before the removal has finished.
  const { isBusy, run } = useBusy(() => onClose?.());
  return (
    <Pressable
      role={onClose && 'button'}
      aria-busy={isBusy}
      disabled={!onClose || isBusy}
      onPress={run}
      style={[styles.tag, isBusy && styles.leaving]}
    >
      <TagSmIcon size={14} color={colors.tds_global_color_grey_50} />
      {!!text && <Text style={[texts.smallSemi, texts.shrinking]}>{text}</Text>}
      {onClose && <CloseSmIcon size={14} color={colors.tds_global_color_grey_50} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  leaving: { opacity: 0.5 },
  tag: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_6,
    paddingHorizontal: spaces.tds_global_space_10,
    paddingVertical: spaces.tds_global_space_6,
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_grey_20,
  },
});
