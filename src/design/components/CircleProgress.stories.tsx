import type { Story } from '../story';
import { colors } from '../tokens/colors';
import { CircleProgress } from './CircleProgress';

const percents = { default: 25, 'with 50%': 50, 'with 75%': 70, 'with 100%': 100 };

export const stories: Story[] = [
  ...Object.entries(percents).map(([name, percent]) => ({
    name,
    render: () => <CircleProgress size={40} strokeWidth={4} progressPercent={percent} />,
  })),
  {
    name: 'with text',
    render: () => (
      <CircleProgress
        size={56}
        strokeWidth={4}
        progressPercent={25}
        text="25%"
        textSize={12}
        textColor={colors.tds_global_color_black}
      />
    ),
  },
];
