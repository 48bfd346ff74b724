import type { Story } from '@/design/story';
import { ExampleComponent } from '@/design/uiAtoms';

/** One template serves every level of the kit. */
export const stories: Story[] = [{ name: 'default', render: ExampleComponent }];
