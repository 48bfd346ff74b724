import { View } from 'react-native';
import type { Story } from '../story';
import { TagStatus, TagStatusType } from './TagStatus';

const tags = [
  { name: 'completed', type: TagStatusType.COMPLETED, label: 'Refund completed' },
  { name: 'processing', type: TagStatusType.PROCESSING, label: 'Refund in progress' },
  { name: 'in progress', type: TagStatusType.INPROGRESS, label: 'Refund requested' },
];

export const stories: Story[] = tags.map(({ name, ...tag }) => ({
  name,
  render: () => (
    <View style={{ flexDirection: 'row' }}>
      <TagStatus {...tag} accessibilityId="refund" />
    </View>
  ),
}));
