import { answerInProcess } from '@test/backend';
import { currentEnvConfig as config } from '@/configuration/environment';

test.each([
  ...Object.entries(config).flatMap(([key, address]) => (/_LINK(_EN|_TH)?$/.test(key) ? [address] : [])),
  config.OSTELO_DOMAIN + config.OSTELO_LOGIN,
  config.OSTELO_DOMAIN + config.OSTELO_REGISTRATION,
  config.SUPPORT_LINE_APP_URL + config.SUPPORT_LINE_APP_ID,
  config.OVILO_HOME_WEBVIEW_URL,
])('the outside link %s has a page', async (address) => {
  expect(await (await answerInProcess(String(address))).text()).toContain('<h1>');
});
