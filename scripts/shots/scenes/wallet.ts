import { type Customer, customers } from '@backend/data/customers';
import { answerConsents } from '@backend/services/consent';
import { linkWallet } from '@backend/services/wallet';
import type { Page } from '@playwright/test';
import { webPage } from '../../../e2e/support/steps';
import { openPartner, register, walletButton } from '../../../e2e/support/wallet';
import { given, type Scene, type Scenes, signedIn, tap } from '../steps';

async function atHome(page: Page, customer: Customer = customers[0]) {
  answerConsents(customer);
  await signedIn(page, customer);
  await tap(page, 'tab_shopping');
  await walletButton(page).waitFor();
}

const pressWallet: Scene = (page) => atHome(page).then(() => walletButton(page).click());

const registering =
  (thaiId?: string): Scene =>
  (page) =>
    pressWallet(page).then(() => register(page, thaiId));

const refused =
  (customer: Customer): Scene =>
  async (page) => {
    await atHome(page, customer);
    await openPartner(page);
    await page.getByText('✖').waitFor();
  };

export const scenes: Scenes = {
  'entry-points': { 'not linked': (page) => atHome(page) },
  wallet: {
    'a short id': registering('12345'),
    'the wallet asks': (page) => registering()(page).then(() => page.locator('dialog').waitFor()),
    barcode: given(
      () => linkWallet(customers[0]),
      (page) => pressWallet(page).then(() => webPage(page).getByRole('img').waitFor()),
    ),
    partner: async (page) => {
      await atHome(page);
      await openPartner(page);
      await webPage(page).getByRole('heading').waitFor();
    },
    'no card': refused(customers[1]),
    'no citizen id': refused(customers[2]),
  },
};
