import { useState } from 'react';
import { View } from 'react-native';
import { inLanguage, type Story } from '../../story';
import { Size } from '../../tokens/sizes';
import { IncrementInput, type IncrementInputProps } from './IncrementInput';

function Sample({ value: first = 3, ...props }: Partial<IncrementInputProps>) {
  const [value, setValue] = useState(first);
  return <IncrementInput value={value} onValueChange={(next) => setValue(next || 1)} {...props} />;
}

const AllSizes = (props: Partial<IncrementInputProps>) => (
  <View style={{ gap: 12 }}>
    <Sample {...props} containerStyle={{ width: 220 }} />
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      <Sample {...props} size={Size.Medium} containerStyle={{ width: 160 }} />
      <Sample {...props} size={Size.Small} containerStyle={{ width: 112 }} />
    </View>
  </View>
);

const AllWidths = () =>
  (['100%', '75%', '50%'] as const).map((width) => (
    <View key={width} style={{ width, gap: 40, paddingTop: 28 }}>
      <Sample value={1} inputId="largeInput" maxValue={5} />
      <Sample value={1} inputId="mediumInput" size={Size.Medium} />
      <Sample value={1} inputId="smallInput" size={Size.Small} />
    </View>
  ));

export const stories: Story[] = [
  { name: 'default', render: AllWidths },
  { name: 'sizes', render: AllSizes },
  { name: 'at the minimum', render: () => <AllSizes value={1} /> },
  { name: 'at the maximum', render: () => <AllSizes maxValue={3} /> },
  { name: 'disabled', render: () => <AllSizes disabled /> },
  { name: 'by weight', render: () => <AllSizes multiplier={0.5} showKg /> },
  { name: 'long', render: () => <AllSizes value={12345} /> },
  { name: 'edited', focus: 'product_txt_qty_input', render: () => <Sample multiplier={0.5} showKg /> },
  { name: 'pressed', press: 'product_increase_qty', render: Sample },
  {
    name: 'reaching the maximum',
    fullScreen: true,
    tap: 'product_increase_qty',
    render: () => (
      <Sample
        maxValue={4}
        tooltipText={inLanguage('You can buy up to 4 of this item', 'ซื้อสินค้านี้ได้สูงสุด 4 ชิ้น')}
        containerStyle={{ margin: 16, marginTop: 160 }}
      />
    ),
  },
  {
    name: 'adjusted',
    fullScreen: true,
    render: () => (
      <Sample
        multiplier={0.5}
        showKg
        shouldShowAdjustedMOQTooltip
        containerStyle={{ marginLeft: 16, marginTop: 160, width: 200 }}
      />
    ),
  },
];
