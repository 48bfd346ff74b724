import { useState } from 'react';
import { View } from 'react-native';
import { Input, type InputProps } from './Input';

type Props = InputProps & { format?: (typed: string) => string };

/** For stories: a field that keeps its own text, starting from `value`, and gets no help with typing. */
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
