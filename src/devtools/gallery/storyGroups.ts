import type { Story } from '@/design/story';
import { groupNameOf } from './groupNames';
import { parameters } from './preview';

type StoryFiles = { keys(): string[]; (file: string): { stories: Story[] } };
type MetroRequire = { context(folder: string, deep: boolean, names: RegExp): StoryFiles };

// Metro collects the files at build time. Each file is evaluated only when its stories are first used.
const files = (require as unknown as MetroRequire).context('../..', true, /\.stories\.tsx$/);

const fileOf = new Map(files.keys().map((file) => [groupNameOf(file), file]));

export const componentNames = [...fileOf.keys()].sort();

export function storiesOf(component: string): Story[] {
  const file = fileOf.get(component);
  return file ? files(file).stories.map((story) => ({ ...parameters, ...story })) : [];
}
