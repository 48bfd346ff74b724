import { customers } from '@backend/data/customers';
import { backend } from '@backend/index';
import { answerConsents } from '@backend/services/consent';
import { setCertificateNumbers } from '@backend/services/loyalty/certificates';
import { standingOf } from '@backend/services/loyalty/enrolment';
import { KITCHEN_CARD } from '@backend/services/loyalty/history';
import { issueCard } from '@backend/services/membership';
import type { Page } from '@playwright/test';
import {
  chooseFirstCard,
  openIntroduction,
  rejoinButton,
  sendDigits,
  signUpSheet,
} from '../../../e2e/support/points';
import { followAsMember, given, never, type Scene, type Scenes, signedIn, tap } from '../steps';

const [, somchai, anan] = customers;
const OSTELO = 'OSTELO_CLUB_MONTHLY_2024';
const PELVAR = 'PELVAR_MONTHLY_2024';
const NEW_PELVAR = 'PELVAR_MONTHLY_2025';

const dashboard =
  (query: string, ...steps: Scene[]): Scene =>
  async (page) => {
    await followAsMember(page, `/loyalty-dashboard${query}`);
    await page.getByTestId('points_balance').waitFor();
    for (const step of steps) await step(page);
  };

const scroll = (distance: number) => async (page: Page) => {
  await page.waitForTimeout(1200);
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, distance);
};

const history = (...steps: Scene[]) => dashboard('?showHistory=true', ...steps);
const signUp = (campaign: string, ...steps: Scene[]) => dashboard(`?showSignUpModal=${campaign}`, ...steps);
const proceed: Scene = (page) => rejoinButton(page).click();
const rightDigits: Scene = (page) => sendDigits(page, '1234');
const inSection =
  (campaign: string, button: number): Scene =>
  (page) =>
    page.getByTestId(`campaign_${campaign}`).getByRole('button').nth(button).click();
const spending: Scene[] = [inSection(PELVAR, 0), (page) => tap(page, 'view_spending_history')];
const joined =
  (...campaigns: string[]) =>
  () =>
    Object.assign(standingOf(KITCHEN_CARD), { joined: campaigns });
const empty = (field: string, value: object) => ({ data: { [field]: value } });

export const scenes: Scenes = {
  points: {
    overview: dashboard(''),
    offers: dashboard('', scroll(660)),
    'ways to earn': dashboard('', scroll(5000)),
    'every campaign joined': given(
      joined(PELVAR, 'PELVAR_PLUS_MONTHLY_2024', OSTELO, NEW_PELVAR),
      dashboard('', scroll(640)),
    ),
    invitations: (page) =>
      signedIn(page)
        .then(() => tap(page, 'tab_shopping'))
        .then(() => scroll(200)(page)),
    introduction: given(
      () => {
        answerConsents(somchai);
        issueCard(somchai).isLinked = false;
      },
      async (page) => {
        await signedIn(page, somchai);
        await openIntroduction(page);
      },
    ),
    welcome: given(
      () => answerConsents(anan),
      (page) =>
        signedIn(page, anan)
          .then(() => tap(page, 'tab_shopping'))
          .then(() => chooseFirstCard(page)),
    ),
    questions: dashboard('', (page) => tap(page, 'loyalty_faq')),
  },
  ledger: {
    all: history(),
    used: history((page) => page.getByRole('radio').last().click()),
    empty: given(
      () =>
        backend.fault({
          on: 'getPointHistoryV2',
          reply: empty('getPointHistoryV2', { ledgerPointList: [], startDate: '', endDate: '' }),
        }),
      history(),
    ),
    loading: given(() => backend.fault({ on: 'getPointHistoryV2', until: never }), history()),
    failed: given(() => backend.fault({ on: 'getPointHistoryV2', status: 400 }), history()),
  },
  campaigns: {
    Pelvar: dashboard('', inSection(PELVAR, 0)),
    'its tiers and rules': dashboard('', inSection(PELVAR, 0), scroll(5000)),
    'Ostelo Club': given(joined(OSTELO), dashboard('', inSection(OSTELO, 0))),
    'next level': dashboard('', inSection(PELVAR, 1)),
    spending: dashboard('', ...spending),
    'no spending': dashboard('', ...spending, (page) => page.locator('select').selectOption({ index: 12 })),
    'spending loading': given(
      () => backend.fault({ on: 'GetCampaignSpendingHistory', until: never }),
      dashboard('', ...spending),
    ),
    'spending failed': given(
      () => backend.fault({ on: 'GetCampaignSpendingHistory', status: 400 }),
      dashboard('', ...spending),
    ),
  },
  signUp: {
    details: signUp(OSTELO),
    'tiers and sample month': signUp(OSTELO, scroll(760)),
    'details from the service': signUp(NEW_PELVAR, scroll(280)),
    'wrong digits': signUp(OSTELO, proceed, (page) => sendDigits(page, '0000')),
    'no usable ID': given(
      () => setCertificateNumbers({ TAX_ID: 'A105500001234', CITIZEN_ID: '12' }),
      signUp(OSTELO, proceed),
    ),
    'IDs not loaded': given(
      () => backend.fault({ on: 'getListCertificateId', status: 400 }),
      signUp(OSTELO, proceed),
    ),
    'tax table': signUp(NEW_PELVAR, proceed, rightDigits, (page) =>
      signUpSheet(page).getByRole('table').scrollIntoViewIfNeeded(),
    ),
    consents: signUp(OSTELO, proceed, rightDigits, (page) => signUpSheet(page).getByRole('checkbox').click()),
  },
};
