import { View } from 'react-native';
import { BasketFilledIcon } from '@/icons';
import type { Story } from '../story';
import { Badge } from './Badge';

const OnIcon = ({ count }: { count: number }) => (
  <View>
    <BasketFilledIcon />
    <Badge count={count} />
  </View>
);

export const stories: Story[] = [
  { name: 'default', render: () => <OnIcon count={2} /> },
  { name: 'with max value', render: () => <OnIcon count={100} /> },
];
