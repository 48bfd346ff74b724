import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { rootSaga } from './rootSaga';

// Skips `src/unused`, whose watchers are started only by their own tests.
const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => !file.startsWith('unused'))
  .map((file) => path.resolve('src', file))
  .filter(
    (file) => /(?<!\.test)\.tsx?$/.test(file) && readFileSync(file, 'utf8').includes("'@/core/watchers'"),
  );

const isWatcher = (value: unknown) => Object(value).type === 'FORK';

function watchersIn(value: unknown): unknown[] {
  if (isWatcher(value)) return [value];
  return Object(value) === value ? Object.values(value as object).flatMap(watchersIn) : [];
}

test('every watcher that a feature exports is started, and only once', () => {
  const root = rootSaga();
  const started = [root.next(), root.next()].flatMap(watchersIn);
  const faulty = files.flatMap((file) =>
    Object.entries(require(file))
      .filter(([, exported]) =>
        [exported]
          .flat()
          .filter(isWatcher)
          .some((watcher) => started.filter((each) => each === watcher).length !== 1),
      )
      .map(([name]) => name),
  );
  expect(files.length).toBeGreaterThan(20);
  expect(faulty).toEqual([]);
});
