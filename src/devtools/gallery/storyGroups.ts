import type { Story } from '@/design/story';
import { groupNameOf } from './groupNames';
import { parameters } from './preview';

type StoryFiles = { keys(): string[]; (file: string): { stories: Story[] } };
type MetroRequire = { context(folder: string, deep: boolean, names: RegExp): StoryFiles };

// Metro gathers the files when it builds; one is evaluated when its stories are first asked for.
const files = (require as unknown as MetroRequire).context('../..', true, /\.stories\.tsx$/);

const fileOf = new Map(files.keys().map((file) => [groupNameOf(file), file]));

export const componentNames = [...fileOf.keys()].sort();

export function storiesOf(component: string): Story[] {
  const file = fileOf.get(component);
  return file ? files(file).stories.map((story) => ({ ...parameters, ...story })) : [];
}
