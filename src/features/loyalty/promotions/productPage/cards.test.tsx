import { customers } from '@backend/data/customers';
import { cardsOf } from '@backend/services/membership';
import { sampleProducts, startShopping } from '@test/basket';
import { renderWithStore } from '@test/store';
import { screen } from '@testing-library/react-native';
import { outcomeOf } from '@/core/outcomes';
import { checkForExistingTovakIdAction } from '@/features/membership/actions';
import type { CollectionContract } from '@/features/product/types';
import { getPromotionSuggestionAction } from '../../actions';
import { PromotionStatusCardSM } from './cards';

const COFFEE = '52104';

test('a promotion is not shown as used up if a member has no default card', async () => {
  for (const card of cardsOf(customers[0])) card.isDefault = false;
  const app = await startShopping({ basket: { [COFFEE]: 1 } });
  await outcomeOf(checkForExistingTovakIdAction());
  await outcomeOf(getPromotionSuggestionAction());
  const [product] = sampleProducts(({ id }) => id === COFFEE);
  const collection = product?.collections?.find(({ promotion }) => promotion) as CollectionContract;
  if (!product) throw new Error('The samples are gone');
  renderWithStore(
    <PromotionStatusCardSM {...{ product, collection }} width={200} loading={false} isDisabled={false} />,
    app,
  );
  expect(screen.getByTestId('small_promotion_card')).toBeOnTheScreen();
  expect(screen.queryByText('This promotion can’t be used twice')).toBeNull();
});
