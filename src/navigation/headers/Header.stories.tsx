import { useNavigation } from '@react-navigation/native';
import type { Story } from '@/design/story';
import type { AppNavigation } from '../types';
import { Header, type HeaderOptions } from './Header';

const Sample = (options: HeaderOptions) => (
  <Header navigation={useNavigation<AppNavigation>()} {...options} />
);

export const stories: Story[] = [
  { name: 'default', fullScreen: true, render: Sample },
  {
    name: 'buttons',
    fullScreen: true,
    render: () => <Sample headerLeftLabel="Go back" headerRightLabel="Cancel" />,
  },
];
