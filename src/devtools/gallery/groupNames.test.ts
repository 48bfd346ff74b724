import { readdirSync } from 'node:fs';
import { groupNameOf } from './groupNames';

test('every file with stories has its own group name', () => {
  const groups = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.stories.tsx'))
    .map(groupNameOf);

  expect(groups).toContain('Increment input');
  expect(groups.filter((name, index) => groups.indexOf(name) !== index)).toEqual([]);
});
