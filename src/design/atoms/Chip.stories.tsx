import { View } from 'react-native';
import type { Story } from '../story';
import { Chip } from './Chip';

export const stories: Story[] = [
  {
    name: 'default',
    render: () => (
      <View style={{ flexDirection: 'row' }}>
        <Chip>Chip text</Chip>
      </View>
    ),
  },
];
