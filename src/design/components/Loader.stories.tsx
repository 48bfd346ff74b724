import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { ThreeDotsLoader } from '../atoms/ThreeDotsLoader';
import { inLanguage, type Story } from '../story';
import { colors } from '../tokens/colors';
import { Loader } from './Loader';

const Sample = (props: ComponentProps<typeof Loader>) => (
  <View style={{ height: 140, backgroundColor: colors.tds_global_color_grey_20 }}>
    <Loader {...props} />
  </View>
);
const message = () => inLanguage('Checking your payment', 'กำลังตรวจสอบการชำระเงิน');

export const stories: Story[] = [
  { name: 'default', render: Sample },
  { name: 'with message', render: () => <Sample message="Loading..." /> },
  { name: 'message only', render: () => <Sample message={message()} hideLoader /> },
  { name: 'next page', render: () => <Sample containerStyle={{ width: 48, height: 48 }} /> },
  { name: 'dots', render: () => <ThreeDotsLoader dotColor={colors.tds_global_color_red} /> },
];
