/*
 * Opens product sheets one after another on a single page and notes the heap after 50 of them,
 * with the size after 5 as the yardstick and 1.1 as the limit.
 */
import { note, ratioOfAtMost } from './figures';
import { scrollerOf } from './slowPage';
import { CARD, freshShop, openApp, openCards, type Stage, stockManyProducts } from './stage';

const PRODUCTS = 50;
const YARDSTICK = 5;

/** Compares the size of the JavaScript heap after fifty opened products with its size after five. */
export async function memory(stage: Stage) {
  freshShop();
  const page = await openApp(stage);
  const endFault = await stockManyProducts(stage.app);
  await openCards(page);
  endFault();
  const session = await page.context().newCDPSession(page);
  const opened = new Set<string>();

  async function openNext() {
    const ids = await page.locator(CARD).evaluateAll((cards) => cards.map((card) => card.dataset.testid));
    const id = ids.find((each) => each && !opened.has(each));
    // When each card in the document has been opened, this call only scrolls. The set has not
    // grown, so the loop in `megabytesAfter` calls again and looks for new cards.
    if (!id) return page.evaluate(`(${scrollerOf('products_list')}).scrollBy(0, 600)`);
    opened.add(id);
    await page
      .getByTestId('products_list')
      .getByTestId(id)
      .tap({ position: { x: 40, y: 80 } });
    await page.getByTestId('pdp_header').waitFor();
    await page.waitForTimeout(400);
    await page.getByTestId('product_sheet_close').tap();
    await page.getByTestId('product_sheet').waitFor({ state: 'detached' });
  }

  async function megabytesAfter(count: number) {
    // Both calls share `opened`, so the second one opens 45 more products, not 50.
    while (opened.size < count) await openNext();
    await page.waitForTimeout(2000);
    // Without a collection, garbage that is waiting to be freed would count as used.
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
  }

  const few = await megabytesAfter(YARDSTICK);
  const name = `memory after ${PRODUCTS} products, against ${YARDSTICK}`;
  note(name, 'MB', ratioOfAtMost(1.1), await megabytesAfter(PRODUCTS), few);
  await page.context().close();
}
