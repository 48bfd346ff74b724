/*
 * Turns a table of named props into stories, one for each entry and in the same order; the row
 * around the tag keeps it from being stretched to the full width.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { Story } from '@/design/story';
import { LoyaltyPointsTag } from './LoyaltyPointsTag';

const states: Record<string, ComponentProps<typeof LoyaltyPointsTag>> = {
  'With points': { text: '1000' },
  'With a word': { text: 'Points' },
  'With Loading state': { text: '0', loading: true },
  'Text only': { text: '2,480', iconSize: 16, isTextOnly: true },
  Skeleton: { text: '2,480', loading: true, skeletonLoader: true },
};

export const stories: Story[] = Object.entries(states).map(([name, props]) => ({
  name,
  render: () => (
    <View style={{ flexDirection: 'row' }}>
      <LoyaltyPointsTag {...props} />
    </View>
  ),
}));
