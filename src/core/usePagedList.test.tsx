import { act, renderHook, waitFor } from '@testing-library/react-native';
import { currentLanguage, showLanguage } from '@/localisation/translator';
import { usePagedList } from './usePagedList';

afterEach(() => showLanguage('en'));

test('after a change of language the list reloads, and keeps its old rows until the reload succeeds', async () => {
  const load = jest.fn(async () => ({ rows: [`rice (${currentLanguage()})`], hasMore: false }));
  const { result } = await renderHook(() => usePagedList('rice', () => ({ load, keyOf: (row) => row })));
  await waitFor(() => expect(result.current.rows).toEqual(['rice (en)']));

  load.mockRejectedValueOnce(new Error('offline'));
  await act(() => showLanguage('th'));
  await waitFor(() => expect(result.current).toMatchObject({ rows: ['rice (en)'], hasFailed: true }));
  await act(async () => result.current.loadMore());
  expect(result.current).toMatchObject({ rows: ['rice (th)'], hasFailed: false, isLoading: false });
});
