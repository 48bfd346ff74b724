import { View } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { accessibility } from '@/design/accessibility';
import { IncrementInput, type IncrementInputProps } from '@/design/components/IncrementInput/IncrementInput';
import { Size } from '@/design/tokens/sizes';

type Passed = Pick<
  IncrementInputProps,
  | 'inputId'
  | 'disabled'
  | 'size'
  | 'multiplier'
  | 'showKg'
  | 'tooltipText'
  | 'tooltipOnRequest'
  | 'accessibilityIdPrefix'
  | 'shouldUpdateOnEditing'
  | 'shouldShowAdjustedMOQTooltip'
  | 'shouldShowAdjustedMOQTooltipHandler'
  | 'onValueChange'
  | 'onFocus'
  | 'onBlur'
>;

type Props = Passed & {
  quantity: number;
  totalInventory?: number;
  active?: boolean;
  /** Makes the counter half as wide as the screen. */
  adjustContainer?: boolean;
  /** If set, the counter is as wide as its parent. */
  layout?: unknown;
  onPressCancelButton?: () => void;
  onPressDoneButton?: () => void;
};

/** Returns a larger width for a weight, because "12.5 kg" needs more space than a number of packs. */
export const counterWidth = (showKg?: boolean) => (showKg ? 116 : 100);

export function QuantityCounter({
  quantity,
  totalInventory,
  active,
  adjustContainer,
  layout,
  onPressCancelButton,
  onPressDoneButton,
  size = Size.Small,
  multiplier = 1,
  ...passed
}: Props) {
  const width = layout ? '100%' : adjustContainer ? SCREEN_WIDTH / 2 - 32 : counterWidth(passed.showKg);
  return (
    <View {...accessibility('quantity_counter')} style={{ width }}>
      <IncrementInput
        {...passed}
        size={size}
        multiplier={multiplier}
        value={quantity}
        maxValue={totalInventory}
        focused={active}
        onPressLeftButton={onPressCancelButton}
        onPressRightButton={onPressDoneButton}
      />
    </View>
  );
}
