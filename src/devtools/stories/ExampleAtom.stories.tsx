import type { Story } from '@/design/story';
import { ExampleComponent } from './ExampleComponent';

/** One template serves every level of the kit. */
export const stories: Story[] = [{ name: 'default', render: ExampleComponent }];
