import { customers } from '@backend/data/customers';
import { openSession } from '@backend/services/auth';
import { answerInProcess } from '@test/backend';
import { currentEnvConfig as config } from '@/configuration/environment';

test.each([
  ...Object.entries(config).flatMap(([key, address]) => (/_LINK(_EN|_TH)?$/.test(key) ? [address] : [])),
  config.OSTELO_DOMAIN + config.OSTELO_LOGIN,
  config.OSTELO_DOMAIN + config.OSTELO_REGISTRATION,
  config.SUPPORT_LINE_APP_URL + config.SUPPORT_LINE_APP_ID,
  config.OVILO_HOME_WEBVIEW_URL,
])('the external link %s opens a page', async (address) => {
  expect(await (await answerInProcess(String(address))).text()).toContain('<h1>');
});

test('a page without a language in its URL uses the language of the last sign-in', async () => {
  const { id } = customers[0];
  const headers = { cookie: `idToken=${openSession(customers[0]).idToken}` };
  async function languageAfter(signIn: string) {
    await answerInProcess(config.WEB_AUTH_URL + signIn, { method: 'POST', body: `customer=${id}` });
    const reply = await answerInProcess(config.SHOPPING_URL + config.SHOPPING_REORDER_PATH, { headers });
    return reply.headers.get('location');
  }
  expect(await languageAfter('/th/auth/login')).toContain('/th/');
  expect(await languageAfter('/en/auth/login')).toContain('/en/');
});
