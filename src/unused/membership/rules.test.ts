import { errorsOf } from '@/design/form/rules';
import { TMIDDocumentType } from '@/features/membership/types';
import { translator } from '@/localisation/translator';
import { getMaskedMembershipCard } from './getMaskedMembershipCard';
import { getTMIDGenerationAccountValidationSchema, signUpFullNameSchema } from './identityRules';
import { isValidDate } from './isValidDate';

test.each([
  ['0123456789012345', '01 XXXXXXX 90 123'],
  ['01-2', '01 X'],
  ['01', '01'],
])('%s is masked as %s', (text, masked) => expect(getMaskedMembershipCard(text)).toBe(masked));

const { t } = translator;

const identity = {
  nationalId: '1234567890123',
  passportNumber: 'AB1234',
  name: 'Malee',
  surname: 'Srisuk',
  dob: '01/01/1990',
  gender: 'FEMALE',
  phoneNumber: '081 234 5678',
  address: '12 Market Road',
  province: 'Bangkok',
  district: 'Bang Kapi',
  subdistrict: 'Khlong Chan',
  zipCode: '10240',
};

test.each([
  [TMIDDocumentType.nationalId, { zipCode: '10240-' }, []],
  [TMIDDocumentType.nationalId, { nationalId: '12345678901234', zipCode: '1024' }, ['nationalId', 'zipCode']],
  [
    TMIDDocumentType.nationalId,
    { address: '12', name: ' ', phoneNumber: '021 234 5678' },
    ['address', 'name', 'phoneNumber'],
  ],
  [TMIDDocumentType.passport, { address: '12', dob: '', nationalId: '' }, []],
  [
    TMIDDocumentType.passport,
    { passportNumber: 'AB123', phoneNumber: ' 089 000 0000' },
    ['passportNumber', 'phoneNumber'],
  ],
])(
  'the form for a %s, with the changes %j, has errors in the fields %j',
  (tmidDocumentType, changes, fields) => {
    const schema = getTMIDGenerationAccountValidationSchema(t, {
      tmidDocumentType,
      phoneNumber: '089 000 0000',
    });
    expect(schema && Object.keys(errorsOf(schema, { ...identity, ...changes })).sort()).toEqual(fields);
  },
);

test('a name for the sign-up must have 1 to 255 characters', () => {
  const passes = (name: string) => signUpFullNameSchema(t).safeParse(name).success;
  expect([' ', 'a'.repeat(255), 'a'.repeat(256)].map(passes)).toEqual([false, true, false]);
});

test.each([
  ['29/02/24', true],
  ['15/06/2026', true],
  ['16/06/2026', false],
  ['29/02/2025', false],
  ['29/02', false],
])('on 15 June 2026, %s is a real date that is not in the future: %s', (text, isValid) => {
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) });
  expect(isValidDate(text)).toBe(isValid);
  jest.useRealTimers();
});
