import { Picker, type PickerProps } from '@react-native-picker/picker';
import type { ChooserProps } from './types';

type Props = Pick<ChooserProps, 'choices' | 'index' | 'onChoose'> & PickerProps<number>;

/**
 * Renders the system's picker. The picker's values are the positions of the choices, because some platforms convert every value
 * to a string.
 */
export function Choices({ choices, index, onChoose, ...picker }: Props) {
  return (
    <Picker {...picker} selectedValue={index} onValueChange={(_, position) => onChoose(position)}>
      {choices.map(({ label, color }, position) => (
        <Picker.Item key={position} label={label} value={position} color={color} />
      ))}
    </Picker>
  );
}
