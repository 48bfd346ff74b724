import { returnAfter } from '@test/appState';
import { renderHook } from '@testing-library/react-native';
import { useOnShow } from './useOnShow';

const HOUR = 3_600_000;
type Page = { sections: string; words: string };

const outlineOf = jest.fn((held?: Page) => String(held?.sections));

function show(page: Page) {
  const { result, rerender } = renderHook(
    ({ fresh, language = 'en' }: { fresh?: Page; language?: string }) =>
      useOnShow(fresh, { outlineOf, cause: language, isWelcome: () => false }),
    { initialProps: { fresh: page } as { fresh?: Page; language?: string } },
  );
  return { shown: () => result.current, come: rerender };
}

const first = { sections: 'AB', words: 'old' };
const other = { sections: 'BA', words: 'new' };

test('what moves nothing comes in at once, and what would waits for the next visit', async () => {
  const { shown, come } = show(first);
  const reworded = { ...first, words: 'new' };
  come({ fresh: reworded });
  expect(shown()).toBe(reworded);
  come({ fresh: other });
  const { length } = outlineOf.mock.calls;
  come({ fresh: other });
  expect(outlineOf).toHaveBeenCalledTimes(length);
  expect(shown()).toBe(reworded);

  await returnAfter(HOUR);
  expect(shown()).toBe(other);
  come({ fresh: first });
  come({});
  expect(shown()).toBe(other);
});

test('what was held back does not stand for what the customer has asked for since', () => {
  const { shown, come } = show(first);
  come({ fresh: other });
  come({ fresh: other, language: 'th' });
  const asked = { sections: 'C', words: 'new' };
  come({ fresh: asked, language: 'th' });
  expect(shown()).toBe(asked);
  come({ fresh: first, language: 'th' });
  expect(shown()).toBe(asked);
});

test('what the customer has asked for comes in when it comes, even if that is a visit later', async () => {
  const { shown, come } = show(first);
  come({ fresh: first, language: 'th' });
  await returnAfter(HOUR);
  come({ fresh: other, language: 'th' });
  expect(shown()).toBe(other);
  come({ fresh: first, language: 'th' });
  expect(shown()).toBe(other);
});
