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

test('a new page appears immediately if its layout is the same, otherwise on the next visit', async () => {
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

test('after a change of language, the next page appears immediately, even if another page was waiting for the next visit', () => {
  const { shown, come } = show(first);
  come({ fresh: other });
  come({ fresh: other, language: 'th' });
  const asked = { sections: 'C', words: 'new' };
  come({ fresh: asked, language: 'th' });
  expect(shown()).toBe(asked);
  come({ fresh: first, language: 'th' });
  expect(shown()).toBe(asked);
});

test('a page that the customer requested appears when it arrives, even on a later visit', async () => {
  const { shown, come } = show(first);
  come({ fresh: first, language: 'th' });
  await returnAfter(HOUR);
  come({ fresh: other, language: 'th' });
  expect(shown()).toBe(other);
  come({ fresh: first, language: 'th' });
  expect(shown()).toBe(other);
});
