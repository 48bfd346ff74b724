import { Picker, type PickerProps } from '@react-native-picker/picker';
import type { ChooserProps } from './types';

type Props = Pick<ChooserProps, 'choices' | 'index' | 'onChoose'> & PickerProps<number>;

/** Chooses by position, since some platforms turn every value into a text. */
export function Choices({ choices, index, onChoose, ...picker }: Props) {
  return (
    <Picker {...picker} selectedValue={index} onValueChange={(_, position) => onChoose(position)}>
      {choices.map(({ label, color }, position) => (
        <Picker.Item key={position} label={label} value={position} color={color} />
      ))}
    </Picker>
  );
}
