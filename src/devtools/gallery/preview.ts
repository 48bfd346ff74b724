import type { ReactElement } from 'react';
import type { Story } from '@/design/story';

/** Each wraps every story, the first one innermost. */
export const decorators: ((story: ReactElement) => ReactElement)[] = [];

/** What holds for every story that does not say otherwise. */
export const parameters: Partial<Omit<Story, 'name' | 'render'>> = {};
