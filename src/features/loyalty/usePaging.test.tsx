import { backend } from '@test/backend';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getCampaignSpendingHistoryAction, getLuckyDrawsAction } from './actions';
import { usePaging } from './usePaging';

const purchase = { transactionId: 1, channel: '', date: '', amount: '5', storeId: '' };
const month = { campaignName: 'A', month: '6', year: '2025' };

test.each([
  [
    'draws',
    'FetchLuckyDraws',
    'fetchLuckyDraws',
    { campaigns: [{ id: 'oven' }] },
    (page: number) => getLuckyDrawsAction({ page, pageSize: 10 }),
  ],
  [
    'spending',
    'GetCampaignSpendingHistory',
    'getCampaignSpendingHistory',
    {
      ...month,
      customerID: '',
      amount: '5',
      startDate: '',
      endDate: '',
      campaignTransactionDetails: [purchase],
    },
    (page: number) => getCampaignSpendingHistoryAction({ ...month, page: String(page) }),
  ],
] as const)(
  'the list of %s ends at a page without new rows, even if the service reports a larger total',
  async (name, on, field, list, ask) => {
    const app = await startStore();
    await signIn(app);
    backend.fault({ on, reply: { data: { [field]: { ...list, totalRecords: 99 } } } });
    const { result } = await renderHook(() => usePaging(name, (page) => app.dispatch(ask(page))), {
      wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
    });

    await act(() => app.dispatch(ask(1)));
    for (let scroll = 0; scroll < 4; scroll += 1) {
      await waitFor(() => expect(result.current.isLoading).toBe(false));
      await act(() => result.current.onEndReached());
    }
    expect(backend.received(on)).toHaveLength(2);
  },
);
