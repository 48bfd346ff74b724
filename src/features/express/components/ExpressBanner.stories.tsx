import { View } from 'react-native';
import type { Story } from '@/design/story';
import { ExpressBanner } from './ExpressBanner';

const banner = (isAnimated: boolean) => () => (
  <View style={{ marginHorizontal: -16 }}>
    <ExpressBanner isAnimated={isAnimated} onPress={() => undefined} />
  </View>
);

export const stories: Story[] = [
  { name: 'still', render: banner(false) },
  { name: 'animated', render: banner(true) },
];
