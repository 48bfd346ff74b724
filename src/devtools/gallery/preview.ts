import type { ReactElement } from 'react';
import type { Story } from '@/design/story';

/** Functions that wrap every story. The first function is the innermost. */
export const decorators: ((story: ReactElement) => ReactElement)[] = [];

/** Default properties of all stories. A story can override them. */
export const parameters: Partial<Omit<Story, 'name' | 'render'>> = {};
