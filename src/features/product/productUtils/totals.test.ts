import { findProduct, products } from '@backend/data/catalogue/products';
import { basketOf, basketWith } from '@backend/services/basket/baskets';
import { priceLines } from '@backend/services/basket/lines';
import { sampleProducts } from '@test/basket';
import { formatProduct } from './formatProduct';
import { totalOf } from './totals';

const EGGS = products.find(({ name }) => name.en.startsWith('Hen Eggs'))?.id ?? '';

const basketTotal = (productId: string, quantity: number) => {
  const [line] = priceLines(basketWith(basketOf(), [{ productId, quantity }]));
  return line && (line.total + line.bundleSaving).toFixed(2);
};

test.each([1, 5, 6, 12, 19, 20, 21, 90])('the total of %d packs is the same as in the basket', (packs) => {
  const eggs = findProduct(EGGS);
  // Adds a tier price to the eggs, because no sample product has both tier prices and an upcharge.
  if (eggs) jest.replaceProperty(eggs, 'tiers', [{ quantity: 12, price: 117.9 }]);
  const sold = sampleProducts(() => true);
  const totals = sold.map((product) => [
    product.title,
    totalOf(formatProduct(product), packs, true).total.toFixed(2),
  ]);
  expect(totals).toEqual(sold.map(({ title, bareId }) => [title, basketTotal(bareId, packs)]));
});
