/*
 * Shows the spinner with its default style and at 40 by 40.
 */
import type { Story } from '../story';
import { SpinnigCircle } from './SpinnigCircle';

export const stories: Story[] = [
  { name: 'default', render: SpinnigCircle },
  { name: 'large', render: () => <SpinnigCircle width={40} height={40} borderWidth={5} /> },
];
