/*
 * Renders the label for a price lowered from 100 to 66.5.
 */
import type { Story } from '@/design/story';
import { DiscountPercentage } from './DiscountPercentage';

export const stories: Story[] = [
  { name: 'default', render: () => <DiscountPercentage originPrice={100} displayPrice={66.5} /> },
];
