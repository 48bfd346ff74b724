import { readdirSync } from 'node:fs';
import { render, screen } from '@testing-library/react-native';
import type { Story } from '@/design/story';
import { problemsMet, setUpPhone, visit } from './walker';

const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
  file.endsWith('.stories.tsx'),
);

test('every story can be rendered', async () => {
  setUpPhone();
  const { pinFlags } = await import('@/configuration/flags/getFeatureToggle');
  const { createStoryStore, Stage, StoryHost } = await import('@/devtools/gallery/StoryHost');
  const host = (story?: Story) => (
    <StoryHost key={story?.name} store={createStoryStore()}>
      {story && <Stage story={story} />}
    </StoryHost>
  );

  for (const file of files) {
    for (const story of require(`../../src/${file}`).stories as Story[]) {
      pinFlags(story.flags ?? []);
      render(host());
      await visit(`${file}, ${story.name}`, () => screen.rerender(host(story)), 1);
      screen.unmount();
    }
  }

  expect(files.length).toBeGreaterThan(0);
  expect(problemsMet()).toEqual([]);
});
