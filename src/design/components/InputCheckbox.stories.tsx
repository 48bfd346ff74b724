import { useState } from 'react';
import { inLanguage, type Story } from '../story';
import { InputCheckbox } from './InputCheckbox';

function Sample() {
  const [selected, setSelected] = useState(false);
  return (
    <InputCheckbox label="Checkbox input label" selected={selected} onPress={() => setSelected(!selected)} />
  );
}

export const stories: Story[] = [
  { name: 'default', render: Sample },
  { name: 'selected', tap: 'Checkbox input label', render: Sample },
  {
    name: 'disabled',
    render: () => <InputCheckbox disabled label={inLanguage('Frozen food', 'อาหารแช่แข็ง')} />,
  },
];
