import type { Story } from '../story';
import { SampleInput } from './SampleInput';

const Password = ({ value }: { value?: string }) => (
  <SampleInput
    inputId="password"
    secureTextEntry
    label="Password"
    placeholder="Password"
    autoCapitalize="none"
    value={value}
  />
);

export const stories: Story[] = [
  { name: 'default', render: Password },
  { name: 'filled', render: () => <Password value="jasmine-42" /> },
  { name: 'shown', tap: 'btn-signin-hide-password', render: () => <Password value="jasmine-42" /> },
];
