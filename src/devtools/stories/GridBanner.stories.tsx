import type { Story } from '@/design/story';
import { GridBanner } from '@/features/content/sections/GridBanner';
import { GRID_BANNER_PROPS_MOCK } from '../mocks/gridBanners';

const FILLER =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua';

const { onPress, ...tile } = GRID_BANNER_PROPS_MOCK;

export const stories: Story[] = [
  { name: 'default', render: () => <GridBanner tile={tile} onPress={onPress} /> },
  {
    name: 'many symbols',
    render: () => (
      <GridBanner tile={{ ...tile, header: FILLER, chip: FILLER, subtitle: FILLER }} onPress={onPress} />
    ),
  },
];
