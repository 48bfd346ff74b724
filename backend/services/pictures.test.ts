import { answerInProcess, backend } from '@test/backend';
import { decode, toRGBA8 } from 'upng-js';
import { categories, products } from '../data/catalogue/products';
import { categoryImageUrl, productImageUrls } from '../pictures/addresses';

const ORIGIN = 'http://localhost:4000';
const PACKSHOT = `${ORIGIN}/pictures/products/31102/front.svg`;

const resized = (url: string, box = 'fit:334:') =>
  answerInProcess(`${ORIGIN}/preset:sharp/resize:${box}:0/gravity:ce/plain/${url}`);

test('every product and every category has valid pictures', async () => {
  const urls = [
    ...products.flatMap((product) => productImageUrls(product, ORIGIN)),
    ...categories.map((category) => categoryImageUrl(category, ORIGIN)),
  ];
  const broken: string[] = [];
  for (const url of urls) {
    const drawing = await (await answerInProcess(url)).text();
    if (!drawing.startsWith('<svg') || /NaN|undefined|Infinity/.test(drawing)) broken.push(url);
  }
  expect(broken).toEqual([]);
});

test.each([
  ['fit:120:90', 90],
  ['fill:120:90', 120],
  ['fit::64', 64],
])('a square picture that is resized with "%s" becomes a PNG of %i pixels', async (box, side) => {
  const reply = await resized(PACKSHOT, box);
  const png = new DataView(await reply.arrayBuffer());
  expect(reply.headers.get('content-type')).toBe('image/png');
  expect([png.getUint32(16), png.getUint32(20)]).toEqual([side, side]);
});

test('a resized picture keeps its colours and its transparent areas', async () => {
  const reply = await resized(`${ORIGIN}/pictures/labels/hot.svg`, 'fit:80:80');
  const [pixels = new ArrayBuffer(0)] = toRGBA8(decode(await reply.arrayBuffer()));
  const pixelAt = (x: number, y: number) => [...new Uint8Array(pixels, (y * 80 + x) * 4, 4)];
  expect([pixelAt(0, 0), pixelAt(40, 5)]).toEqual([
    [0, 0, 0, 0],
    [232, 32, 38, 255],
  ]);
});

test('without a size, the original picture is returned', async () => {
  const reply = await resized(`${PACKSHOT}?v=2`, 'fit::');
  expect(reply.headers.get('content-type')).toBe('image/svg+xml');
  expect(await reply.text()).toContain('Jasmine Rice');
});

test.each([
  ['another host', 'http://elsewhere.test/pictures/products/31102/front.svg', 403],
  ['another host after a user name', 'http://localhost:4000@elsewhere.test/pictures/labels/new.svg', 403],
  ['another port', 'http://localhost:4001/pictures/labels/new.svg', 403],
  ['a local file', 'file:///etc/hostname', 403],
  ['something other than a picture', `${ORIGIN}/analytics/api/v1/top-brands`, 403],
  ['a path that leaves the picture folder', `${ORIGIN}/pictures/%2e%2e/analytics/api/v1/top-brands`, 403],
  ['no complete address', 'front.svg', 400],
  ['an unknown picture', `${ORIGIN}/pictures/labels/constructor.svg`, 404],
])('no picture is resized if the URL names %s', async (_, url, status) => {
  expect((await resized(url)).status).toBe(status);
  expect(backend.received()).toHaveLength(1);
});
