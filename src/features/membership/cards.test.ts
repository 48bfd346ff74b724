import { stateAfter } from '@test/stateAfter';
import { TMIDCardFormateTypes } from '@/features/loyalty/constants';
import * as actions from './actions';
import { formatTovakCardNumber } from './formatTovakCardNumber';

const card = (isDefault: boolean, alcoholExpiryDate?: string) => ({
  id: `${isDefault} ${alcoholExpiryDate}`,
  cardNumber: '12345678',
  isLinked: true,
  isDefault,
  alcoholExpiryDate,
});

test.each([
  ['two default cards', [card(false, '2029'), card(true, '2030'), card(true, '2031')], '2030', true],
  ['a default card without a licence', [card(true), card(false, '2029')], undefined, true],
  ['no cards', [], undefined, false],
  ['no list', null, undefined, false],
])(
  'a reply with %s updates the licence date and the visibility of the toast',
  (_, cards, userAlcoholExpiryDate, isToastVisible) => {
    const state = stateAfter(
      actions.setMembershipCardsAction([card(true, '2020')]),
      actions.setAccountLinkageToastVisible(true),
      actions.setMembershipCardsAction(cards),
    );
    expect(state.accountLinkage).toMatchObject({ userAlcoholExpiryDate, isToastVisible });
    expect(state.accountLinkage.cards).toHaveLength(cards?.length ?? 0);
  },
);

test.each([
  ['01234567890123', undefined, '01 2345678 90 123'],
  [12345678, TMIDCardFormateTypes.WITH_HYPHEN, '12-3-45-678'],
  ['1234567', undefined, '1234567'],
  ['12345678x', undefined, '12345678x'],
])('card number %s with layout %s reads %s', (value, layout, text) => {
  expect(formatTovakCardNumber(value, layout)).toBe(text);
});
