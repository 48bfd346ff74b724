import { customers } from '@backend/data/customers';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { startApp } from './startApp';
import { openOverNight, problemsMet, switchLanguage, visit } from './walker';

type Navigator = { routeNames?: string[]; routes: { name: string; state?: Navigator }[] };

const prepared = (params?: object) => (typeof params === 'function' ? params() : params);

/**
 * One product of each kind: with tier prices, sold by weight, with alcohol, sold out, payable in instalments, and sold by a
 * partner.
 */
const PRODUCTS = ['31102', '13104', '62101', '11106', '82201', '81101'];

/**
 * Opens the product sheet, which is not a route. Each product opens on top of the one before. The last product also shows its
 * delivery terms.
 */
async function walkProductSheet(store: Awaited<ReturnType<typeof startApp>>) {
  const actions = await import('@/features/product/actions');
  const { currentLanguage } = await import('@/localisation/translator');
  if (currentLanguage() === 'th') await switchLanguage('the home page');
  for (const productId of PRODUCTS) {
    const show = () => store.dispatch(actions.showProductDetailsModalAction({ productId }));
    await visit(`the product sheet of ${productId}`, show, 20);
    await screen.findByText('Sold by', {}, { timeout: 30_000 });
    for (const _ of ['to Thai', 'and back']) await switchLanguage(`the product sheet of ${productId}`);
  }
  await visit('the delivery terms', () =>
    fireEvent.press(within(screen.getByTestId('pdp_delivery')).getByRole('button')),
  );
  expect(screen.getByTestId('delivery_info')).toBeOnTheScreen();
  await visit('leaving the product sheet', () => store.dispatch(actions.hideProductDetailsModalAction()));
  expect(screen.queryByTestId('product_sheet')).toBeNull();
}

test('a signed-in customer can open every route and the product sheet, change the language there, and return after a night', async () => {
  const store = await startApp();
  const { getFeatureToggle } = await import('@/configuration/flags/getFeatureToggle');
  expect(store.getState().account.data.customerId).toBe(customers[0].cognitoUserId);
  expect(getFeatureToggle('shopping_pdp_revamp_enabled')).toBe(true);

  // Stores the device's language. Otherwise the app would ask for the language each time it returns from the background.
  await (await import('@/features/language/deviceLanguage')).rememberDeviceLanguage();
  const { navigationRef } = await import('@/navigation/navigationRef');
  const { screens } = await import('@/navigation/screens');
  const params = await (await import('./routeParams')).routeParams(store);
  const navigate = navigationRef.navigate as (name: string, params?: object) => void;
  const home = navigationRef.getRootState();
  const opened = new Set<string>();

  /** Opens a route. If the route contains a navigator, opens the routes of that navigator too. */
  async function open(path: string[]) {
    const name = path.at(-1) ?? '';
    // Skips routes that were already opened, because every tab contains the same common screens.
    if (opened.has(name)) return;
    opened.add(name);

    let state: Navigator | undefined;
    for (const own of [params[name]].flat()) {
      const nested = ([first, ...rest]: string[]): object | undefined =>
        first ? { screen: first, params: nested(rest) } : prepared(own);
      const open = () => visit(path.join(' > '), () => navigate(path[0] ?? '', nested(path.slice(1))), 6);
      // Tests the return after a night only on iOS, because one platform is enough.
      await (Platform.OS === 'ios' ? openOverNight(path.join(' > '), open) : open());
      await switchLanguage(path.join(' > '));

      state = navigationRef.getRootState();
      for (const step of path) state = state?.routes.findLast((route) => route.name === step)?.state;
      await visit(`leaving ${name}`, () => navigationRef.resetRoot(home), 4);
    }
    for (const child of state?.routeNames ?? []) await open([...path, child]);
  }
  // Starts in the other language on iOS, so that each route is tested with both directions of the language switch.
  if (Platform.OS === 'ios') await switchLanguage('the start');
  for (const name of home?.routeNames ?? []) await open([name]);

  await walkProductSheet(store);

  expect(problemsMet()).toEqual([]);
  expect(Object.keys(screens).filter((name) => !opened.has(name))).toEqual([]);
});
