import type { Story } from '../story';
import { SampleInput } from './SampleInput';

export const stories: Story[] = [
  {
    name: 'default',
    render: () => <SampleInput inputId="phone" keyboardType="phone-pad" label="Phone" placeholder="Phone" />,
  },
];
