import { errorsOf } from '@/design/form/rules';
import { translator } from '@/localisation/translator';
import { DocumentStatusType, UploadingFile, type UserDocument } from '../types';
import { isPdf } from './fileService';
import { licenceSchema, validateAndFormatDate } from './licenceRules';
import { mostUrgentStatus } from './statuses';
import { isReadyToSubmit } from './submitRules';

const { t } = translator;
const { DRAFT, VERIFIED, REJECTED, EXPIRED, UNDER_REVIEW } = DocumentStatusType;

describe('on 15 June 2026', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['', 'Required'],
    ['8/02/2027', 'Invalid format'],
    ['31/02/2027', 'Invalid date'],
    ['15/06/2026', t('TMIDGeneration.message.expirationDateCanNotBeInPast')],
    ['16/06/2026', undefined],
    ['15/06/2029', undefined],
    ['16/06/2029', 'Invalid date'],
    ['15/06/2032', 'Invalid date'],
    ['16/06/2032', 'The year must be in AD only.'],
    ['08/02/2570', 'The year must be in AD only.'],
  ])('a licence that expires on "%s" has the error %s', (expirationDate, message) => {
    expect(errorsOf(licenceSchema(t, true), { licenseNumber: '1', expirationDate })).toEqual({
      expirationDate: message,
    });
  });
});

test.each([
  ['08/', '08'],
  ['ab0802', '08/02'],
  ['08022', '08/02/2'],
  ['080220259', '08/02/2025'],
])('formats %s as %s', (typed, text) => expect(validateAndFormatDate(typed)).toBe(text));

const listOf = (licence: DocumentStatusType, id: DocumentStatusType | null): UserDocument[] => [
  { id: '1', key: 'a', documentType: UploadingFile.ALCOHOL_LICENSE, status: licence },
  { id: '2', key: 'b', documentType: UploadingFile.ID_DOCUMENT, status: id },
];

test.each([
  [VERIFIED, null, false, true],
  [VERIFIED, VERIFIED, false, false],
  [EXPIRED, DRAFT, false, false],
  [REJECTED, DRAFT, false, false],
  [REJECTED, VERIFIED, true, true],
  [REJECTED, REJECTED, true, false],
])(
  'licence %s, identity document %s, licence data changed: %s; the customer can submit the documents: %s',
  (licence, id, isLicenceChanged, isReady) => {
    expect(isReadyToSubmit({ list: listOf(licence, id), isFormValid: true, isLicenceChanged })).toBe(isReady);
  },
);

test('the badge shows the most urgent status, and the last extension decides whether a file is a PDF', () => {
  expect(
    [listOf(VERIFIED, REJECTED), listOf(UNDER_REVIEW, VERIFIED), listOf(DRAFT, null)].map(mostUrgentStatus),
  ).toEqual([REJECTED, UNDER_REVIEW, undefined]);
  expect(['a.1.pdf', 'a.pdf.png'].map(isPdf)).toEqual([true, false]);
});
