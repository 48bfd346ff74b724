import { answerInProcess } from '@test/backend';

const ORIGIN = 'http://shop.example';

test.each([
  ['01', true],
  ['04', false],
  ['', false],
])('whether the store "%s" delivers on the same day: %s', async (code, sameDay) => {
  const reply = await answerInProcess(`${ORIGIN}/delivery-slot-service/api/v1/store/is-same-day/${code}`);
  expect(await reply.json()).toBe(sameDay);
});

test('a store lists each of its postcodes once', async () => {
  const body = JSON.stringify({ query: '{ zipCodeByStore { storeCode zipCodes } }' });
  const reply = await answerInProcess(`${ORIGIN}/marketplace/api/v1/graphql`, { method: 'POST', body });
  expect((await reply.json()).data.zipCodeByStore).toContainEqual({
    storeCode: '802',
    zipCodes: ['10330', '10110'],
  });
});
