import { useState } from 'react';
import { View } from 'react-native';
import { Input, type InputProps } from './Input';

type Props = InputProps & { format?: (typed: string) => string };

/**
 * A text field for stories, which stores its own text. `value` is the initial text. Autocorrect, autocomplete and the context
 * menu are off.
 */
export function SampleInput({ value = '', format, ...input }: Props) {
  const [typed, setTyped] = useState(value);
  return (
    <View>
      <Input
        showArrows={false}
        autoCorrect={false}
        autoComplete="off"
        contextMenuHidden
        {...input}
        value={format ? format(typed) : typed}
        onChangeText={setTyped}
      />
    </View>
  );
}
