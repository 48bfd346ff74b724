import { View } from 'react-native';
import { noEffect, type Story } from '@/design/story';
import { SelectLocation } from './SelectLocation';

export const stories: Story[] = [
  {
    name: 'default',
    render: () => (
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <SelectLocation onPress={noEffect} />
        <SelectLocation onPress={noEffect} activeZipcode={10240} />
        <SelectLocation onPress={noEffect} activeZipcode={55000} isOutsideZone />
      </View>
    ),
  },
];
