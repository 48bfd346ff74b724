import { View } from 'react-native';
import { dialog } from '@/platform/dialog';
import { Text } from '../atoms/Text';
import type { Story } from '../story';
import { fonts } from '../tokens/fonts';
import { Switcher } from './Switcher';

const sizes = { Small: 'small', Medium: 'medium', Large: 'large' } as const;

const states = [
  { label: 'Checked', isChecked: true },
  { label: 'Unchecked', isChecked: false },
  { label: 'Disabled', isChecked: false, disabled: true },
];

const States = ({ size }: { size: (typeof sizes)[keyof typeof sizes] }) =>
  states.map((state) => (
    <View key={state.label} style={{ minHeight: 50, alignItems: 'center', gap: 10 }}>
      <Text style={fonts.style.tds_ui_font_body_regular}>{state.label}</Text>
      <Switcher {...state} size={size} onToggle={() => dialog.alert('toggle')} />
    </View>
  ));

export const stories: Story[] = [
  {
    name: 'All variants',
    render: () => Object.values(sizes).map((size) => <States key={size} size={size} />),
  },
  ...Object.entries(sizes).map(([name, size]) => ({ name, render: () => <States size={size} /> })),
];
