import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { chooseLocation } from '@test/location';
import { signIn } from '@test/session';
import { startStore, type TestStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateAppSdkClient } from '@/clients/library/appSdkClient';
import { SHOPPING_ON_DEMAND_ENABLED } from '@/configuration/flags/flagKeys';
import { createPager, type PagedList } from '@/core/usePagedList';
import { AppMode } from '@/features/app/types';
import { updateBasketStoreCodeAction } from '@/features/basket/actions';
import type { ProductContract } from '@/features/product/types';
import { selectEffectiveStores } from '@/features/search/selectors';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { isWithinExpressHours } from './expressHours';
import { expressPages } from './expressList';
import { useExpressDelivery } from './hooks/useExpressDelivery';
import { useExpressList } from './hooks/useExpressList';

it.each([
  [8, 20, '07:59:59', false],
  [8, 20, '08:00:00', true],
  [8, 20, '20:00:00', true],
  [8, 20, '20:00:01', false],
  [0, 20, '12:00:00', false],
  [8, undefined, '12:00:00', false],
  [22, 2, '23:00:00', false],
  [8, 8, '08:00:00', false],
])('a store open from %s to %s takes orders at %s: %s', (from, to, time, isOpen) => {
  expect(isWithinExpressHours({ from, to }, new Date(`2026-03-02T${time}`))).toBe(isOpen);
});

let app: TestStore;

async function start(subdistrict = 'Khlong Chan') {
  setRemoteValues({ [SHOPPING_ON_DEMAND_ENABLED]: true });
  app = await startStore();
  updateAppSdkClient();
  await chooseLocation(10240, subdistrict);
}

const mount = <Result,>(hook: () => Result) =>
  renderHook(hook, { wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider> }).result;

describe('switching the express mode', () => {
  const shopping = () => [app.getState().app.appMode, ...selectEffectiveStores(app.getState())];

  it('changes the mode, the stores and the basket together, and back again', async () => {
    await start();
    const express = mount(() => useExpressDelivery());
    const earlierMoves = app.seen(updateBasketStoreCodeAction).length;

    await act(async () => express.current.navigateToExpressHome());
    expect(shopping()).toEqual(['express', '801']);

    await act(async () => express.current.updateStoreCodesAndAppMode(AppMode.regular));
    expect(shopping()).toEqual(['regular', '01']);
    expect(app.seen(updateBasketStoreCodeAction)).toHaveLength(earlierMoves + 2);
  });

  it.each([
    ['an express store', 'Khlong Kum', true],
    ['the flag', 'Khlong Chan', false],
  ])('shows only a message if %s is missing', async (_, subdistrict, isEnabled) => {
    await start(subdistrict);
    setRemoteValues({ [SHOPPING_ON_DEMAND_ENABLED]: isEnabled });
    const shown = flashMessages();
    const express = mount(() => useExpressDelivery());

    await act(async () => express.current.navigateToExpressHome());
    expect(express.current).toMatchObject({ isExpressStore: false, showExpressEntry: false });
    expect(shown).toMatchObject([{ type: 'info' }]);
    expect(shopping()).toEqual(['regular', '01']);
  });
});

describe('the express product list', () => {
  const SEARCH = '/indexes/products/search';
  const [RICE, CHILLER, UNKNOWN] = ['31102', '82201', '1'];
  const pagesAsked = () => backend.received(SEARCH).map(({ body }) => JSON.parse(body).page);
  const answerOnce = (...ids: string[]) =>
    backend.fault({
      on: SEARCH,
      times: 1,
      reply: { found: 45, hits: ids.map((productId) => ({ document: { productId } })) },
    });

  let list: PagedList<ProductContract> | undefined;
  const open = (atOnce?: number) =>
    createPager(
      expressPages({ storeCodes: ['801'], allowAlcohol: false }),
      (longer) => {
        list = longer;
      },
      atOnce,
    );

  beforeEach(async () => {
    list = undefined;
    await start();
    const express = mount(() => useExpressDelivery());
    await act(async () => express.current.updateStoreCodesAndAppMode(AppMode.express));
  });

  it('leaves out products that express cannot deliver, and ends at a reply without hits', async () => {
    const { loadMore } = open();
    answerOnce(CHILLER, RICE, UNKNOWN);
    await loadMore();
    expect(list).toMatchObject({ rows: [{ id: expect.stringContaining(RICE) }], hasMore: true });

    answerOnce();
    await loadMore();
    await loadMore();
    expect(list?.hasMore).toBe(false);
    expect(pagesAsked()).toEqual([1, 2]);
  });

  it('loads the next page if a page contains no available products', async () => {
    answerOnce(CHILLER);
    await open().loadMore();
    expect(list?.page).toBe(2);
    expect(list?.rows.length).toBeGreaterThan(0);
  });

  it('loads one page at a time, and loads a failed page again', async () => {
    const { loadMore } = open();
    await Promise.all([loadMore(), loadMore()]);
    const firstPage = list?.rows;

    backend.fault({ on: SEARCH, status: 503, times: 1 });
    await loadMore();
    expect(list?.rows).toBe(firstPage);
    expect(list?.hasFailed).toBe(true);
    await loadMore();
    expect(pagesAsked()).toEqual([1, 2, 2]);
  });

  it('contains all products after a reload that failed halfway', async () => {
    const readAll = async ({ loadMore }: ReturnType<typeof open>) => {
      do await loadMore();
      while (list?.hasMore);
      return list?.rows.length;
    };
    const whole = await readAll(open());
    const { loadMore, stop } = open(6);
    let count = 0;
    const heal = backend.fault({
      on: SEARCH,
      change: (reply) => {
        count += 1;
        return count < 6 ? reply : { hits: null };
      },
    });
    await loadMore();
    expect(list?.hasFailed).toBe(true);
    heal();
    expect(await readAll({ loadMore, stop })).toBe(whole);
  });

  it('reloads after a login, and ignores a late reply for the visitor', async () => {
    let release = () => {};
    const until = new Promise<void>((resolve) => {
      release = resolve;
    });
    backend.fault({ on: SEARCH, times: 1, until, reply: { found: 0, hits: [] } });
    const page = mount(useExpressList);
    await waitFor(() => expect(pagesAsked()).toEqual([1]));

    await signIn(app);
    await waitFor(() => expect(page.current.list?.products).toHaveLength(20));
    await act(async () => {
      release();
      await new Promise((resolve) => setTimeout(resolve, 50));
    });

    expect(page.current.list?.products).toHaveLength(20);
    const [asVisitor, asCustomer] = backend
      .received(SEARCH)
      .map(({ body, headers }) => [JSON.parse(body).personalise, headers.authorization]);
    expect(asVisitor).toEqual([undefined, undefined]);
    expect(asCustomer).toEqual([true, expect.stringMatching(/^Bearer ./)]);
  });
});
