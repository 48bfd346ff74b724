import type { Story } from '@/design/story';
import { ExampleComponent } from './ExampleComponent';

/** The examples of all levels (atom, molecule, organism, template) use the same component. */
export const stories: Story[] = [{ name: 'default', render: ExampleComponent }];
