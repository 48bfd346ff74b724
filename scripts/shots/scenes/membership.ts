import { customers } from '@backend/data/customers';
import { backend } from '@backend/index';
import { answerConsents } from '@backend/services/consent';
import { LICENCE, removePapers, review } from '@backend/services/members/papers';
import { cardsOf } from '@backend/services/membership';
import { setBankAccount, setRefundPreference } from '@backend/services/refunds';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { pdfFile, upload } from '../../../e2e/support/membership';
import { given, never, type Scene, type Scenes, signedIn, tap } from '../steps';

const [malee, somchai] = customers;

const inTurn =
  (...scenes: Scene[]): Scene =>
  async (page) => {
    for (const scene of scenes) await scene(page);
  };
const tapping = (testId: string) => (page: Page) => tap(page, testId);
const row = (icon: string) => (page: Page) =>
  page.locator(`[role=link]:has(img[src*="${icon}"])`).first().dispatchEvent('click');
const as = (customer: (typeof customers)[number]) =>
  given(
    () => answerConsents(customer),
    (page) => signedIn(page, customer),
  );
const toEnd = async (page: Page) => {
  await page.getByTestId('document_PORPOR_20').scrollIntoViewIfNeeded();
};

const cardList = inTurn(signedIn, row('switchTMIDIcon'));
const documents = inTurn(signedIn, row('businessDocumentIcon'));
const refunds = inTurn(signedIn, row('refundIcon'));
const bank = inTurn(
  signedIn,
  (page) => page.goto('/?deep_link_value=bank-pair'),
  (page) =>
    page
      .getByTestId('route_BankInfo')
      .getByRole('button', { name: /^(Save|บันทึก|Edit details|แก้ไขข้อมูล)$/ })
      .waitFor(),
);

const account = { bankName: '004', accountName: 'Malee Srisuk', accountNumber: '0123456789' };
const withPreference = () => setRefundPreference(malee, { ...account, refundPreference: 'BANK_TRANSFER' });

function withoutDefault() {
  for (const card of cardsOf(malee)) card.isDefault = false;
}

function withoutDocuments() {
  removePapers(malee, () => true);
  for (const card of cardsOf(malee)) card.alcoholOtpn = false;
}

export const scenes: Scenes = {
  membership: {
    'more, member': signedIn,
    'more, academy': given(() => changeRemoteValues({ app_enable_savoro: false }), signedIn),
    'more, no card': as(somchai),
    'more, loading': inTurn(
      signedIn,
      tapping('tab_orders'),
      given(() => backend.fault({ on: '/user/', until: never }), tapping('tab_more')),
    ),
    'digital card': inTurn(signedIn, tapping('membership_card')),
    'card list': cardList,
    'card help': inTurn(cardList, tapping('customer_support_container')),
    'no default card': inTurn(given(withoutDefault, signedIn), tapping('tab_shopping'), (page) =>
      page.getByTestId('link_account_toast_container').getByRole('button').click(),
    ),
  },
  documents: {
    verified: documents,
    empty: given(withoutDocuments, documents),
    'opting in': given(
      withoutDocuments,
      inTurn(documents, (page) => page.getByRole('switch').click()),
    ),
    'under review': given(() => review(malee, LICENCE, 'UNDER_REVIEW'), documents),
    rejected: given(() => review(malee, LICENCE, 'REJECTED'), inTurn(documents, toEnd)),
    'too large': inTurn(documents, (page) => upload(page, 'PORPOR_20', pdfFile('scan.pdf', 6_000_000))),
    source: inTurn(documents, tapping('upload_button')),
    example: inTurn(documents, tapping('show_example_button')),
    // Waits for the browser's PDF viewer, which is slow.
    preview: inTurn(documents, tapping('filename_text'), (page) => page.waitForTimeout(5000)),
    'other operator type': inTurn(documents, (page) => page.getByRole('radio').last().click()),
    loading: given(() => backend.fault({ on: '/file/', until: never }), documents),
    failed: given(() => backend.fault({ on: 'getUserDocuments', reply: { data: null } }), documents),
  },
  refunds: {
    empty: refunds,
    banks: inTurn(refunds, tapping('bank-selector')),
    saved: given(
      withPreference,
      inTurn(
        refunds,
        (page) => page.getByRole('checkbox').click(),
        (page) => page.getByRole('button', { name: /^(Save|บันทึก)$/ }).click(),
      ),
    ),
    conditions: inTurn(refunds, (page) => page.getByTestId('route_RefundOptions').getByRole('link').click()),
    loading: given(() => backend.fault({ on: 'getRefundPreference', until: never }), refunds),
    failed: given(() => backend.fault({ on: 'getRefundPreference', status: 400 }), refunds),
    'bank account, empty': bank,
    'bank account': given(() => setBankAccount(malee, account), bank),
  },
};
