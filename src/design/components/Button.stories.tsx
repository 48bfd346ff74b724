import { View } from 'react-native';
import { PlusIcon } from '@/icons';
import { dialog } from '@/platform/dialog';
import { inLanguage, type Story } from '../story';
import { colors } from '../tokens/colors';
import { Button, type ButtonProps } from './Button';

const Sample = (props: Partial<ButtonProps>) => (
  <Button testId="button" title={inLanguage('Add to basket', 'เพิ่มลงตะกร้า')} {...props} />
);
const plus = <PlusIcon color={colors.tds_global_color_white} size={20} />;

const basics: ButtonProps[] = [
  { title: 'Default' },
  { title: 'Disabled', disabled: true },
  { title: 'With loader', loader: true },
  { title: 'Outline', outline: true },
  { title: 'Outline disabled', outline: true, disabled: true },
  { title: 'Outline with loader', outline: true, loader: true },
];

const Basics = ({ small }: { small?: boolean }) => (
  <View style={{ gap: 16 }}>
    {basics.map((props) => (
      <Button key={props.title} {...props} small={small} onPress={() => dialog.alert('Tapped!')} />
    ))}
  </View>
);

const states: Record<string, Partial<ButtonProps>> = {
  'dark outline': { outline: true, dark: true },
  'icon before': { icon: plus, iconLeft: true },
  'icon after': { icon: plus },
  'busy, small and disabled': { loader: true, small: true, disabled: true },
  'busy with the circle': { loader: true, loaderSpinning: true },
};

export const stories: Story[] = [
  { name: 'default', render: Basics },
  { name: 'small', render: () => <Basics small /> },
  ...Object.entries(states).map(([name, props]) => ({ name, render: () => <Sample {...props} /> })),
  { name: 'pressed', press: 'button', render: () => <Sample /> },
  { name: 'pressed outline', press: 'button', render: () => <Sample outline /> },
  { name: 'focused by keyboard', focus: 'button', render: () => <Sample /> },
  {
    name: 'long titles side by side',
    render: () => (
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Sample
          outline
          style={{ flex: 1 }}
          title={inLanguage('Keep shopping in this store', 'เลือกซื้อสินค้าที่สาขานี้ต่อไป')}
        />
        <Sample style={{ flex: 1 }} />
      </View>
    ),
  },
];
