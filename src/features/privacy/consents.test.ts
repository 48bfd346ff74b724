import { shouldShowNewOrUpdateBadge, showPDPAConsentPopup, sortConsents } from './consents';
import type { ConsentOption } from './types';

type Answer = ConsentOption['transactionStatus'];

const consent = (transactionStatus: Answer, status: ConsentOption['status'] = 'ACTIVE', id = '') => ({
  id,
  status,
  transactionStatus,
  label: '',
  description: '',
});

test('sorts consents by answer and then by status, and keeps the order of equal consents', () => {
  const received = Object.freeze([
    consent('ACTIVE', 'ACTIVE', 'f'),
    consent('WITHDRAWN', 'ACTIVE', 'd'),
    consent('ACTIVE', 'RETIRED', 'e'),
    consent('null', 'ACTIVE', 'a'),
    consent('NOT_GIVEN', 'ACTIVE', 'c'),
    consent(null, 'ACTIVE', 'b'),
  ]);
  expect(
    sortConsents(received)
      .map(({ id }) => id)
      .join(''),
  ).toBe('abcdef');
});

test.each<[Answer[], boolean]>([
  [[null, 'null'], true],
  [[null, 'NOT_GIVEN'], false],
  [[null, undefined], false],
])('the answers %j open the popup: %s', (answers, isDue) => {
  expect(showPDPAConsentPopup(answers.map((answer) => consent(answer)))).toBe(isDue);
});

test.each([
  ['NOT_GIVEN', 'RETIRED', 'NEW'],
  ['ACTIVE', 'RETIRED', 'UPDATED'],
  ['WITHDRAWN', 'ACTIVE', ''],
] as const)('a %s, %s consent has the badge "%s"', (answer, status, badge) => {
  expect(shouldShowNewOrUpdateBadge(consent(answer, status))).toBe(badge);
});
