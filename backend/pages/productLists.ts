import { productsOfCollection } from '../data/catalogue/collections';
import type { Product } from '../data/catalogue/types';
import { productImageUrls } from '../pictures/addresses';
import { presentProduct } from '../services/products/present';
import { page, tells, type Visit } from './layout';
import { Markup, markup } from './markup';

const STYLE = new Markup(`<style>
.goods button { display: flex; align-items: center; gap: 12px; width: 100%; margin: 0; padding: 8px 0; border: 0;
  border-bottom: 1px solid #e6e6e6; border-radius: 0; background: none; color: inherit; font-weight: 400; text-align: left }
.goods img { width: 64px; height: 64px }
.goods span { flex: 1 }
</style>`);

/** A page with a list of products. When a product is pressed, the app receives the result of `says`. */
function list(
  { request, language }: Visit,
  title: string,
  goods: Product[],
  says: (product: Product, place: number) => object,
) {
  const rows = goods.map(
    (product, place) => markup`<button ${tells('SHOW_PRODUCT_DETAILS', says(product, place))}>
      <img src="${productImageUrls(product, request.url.origin)[0]}" alt="">
      <span>${product.title[language]}</span><b>${product.price.toLocaleString('en')} ฿</b>
    </button>`,
  );
  return { title, body: markup`${STYLE}<h1>${title}</h1><div class="goods">${rows}</div>` };
}

const suggestedList = (visit: Visit) =>
  list(
    visit,
    visit.say('Suggested for your store', 'สินค้าแนะนำสำหรับร้านของคุณ'),
    productsOfCollection('cafe-essentials'),
    ({ id }) => ({
      productId: id,
    }),
  );

function collectionList(visit: Visit) {
  const { searchParams, origin } = visit.request.url;
  const collectionId = searchParams.get('searchParams')?.match(/"collectionIds":\["(\w+)"/)?.[1] ?? '';
  return list(
    visit,
    searchParams.get('collectionName') ?? '',
    productsOfCollection(collectionId),
    (product, itemIndex) => ({
      product: presentProduct(product, { lang: visit.language }, origin),
      itemIndex,
      triggerType: 'productCard',
    }),
  );
}

export const productListPages = [
  ...page('/suggested-list', suggestedList),
  ...page('/products', collectionList, { site: '/sites/shopping' }),
];
