import { waitFor } from '@testing-library/react-native';
import appsFlyer from 'react-native-appsflyer';
import { sleep } from '@/core/sleep';
import { analytics } from '@/platform/analytics';

const service = jest.fn();
const answer = (body: object) => ({ ok: true, status: 200, headers: new Map(), json: async () => body });

/** The names of the events in each request that got a reply. */
async function received(): Promise<string[][]> {
  const answers = await Promise.allSettled(service.mock.results.map(({ value }) => value));
  const bodies = service.mock.calls.map(([, { body }]) => body);
  return bodies
    .filter((body, index) => body && answers[index]?.status === 'fulfilled')
    .map((body) => JSON.parse(body).batch.map(({ event }: { event: string }) => event));
}

function startClient(writeKey: string) {
  service.mockReset();
  jest.spyOn(console, 'info').mockReturnValue();
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.spyOn(globalThis, 'fetch').mockImplementation(service);
  return analytics.createClient({
    writeKey,
    trackAppLifecycleEvents: false,
    collectDeviceId: false,
    trackDeepLinks: false,
    customProperties: {},
  });
}

test('events are kept while the phone is offline, up to a limit, and the newest ones are then sent in one request', async () => {
  const client = startClient('offline');
  service.mockRejectedValue(new Error('No line'));
  for (let index = 0; index < 700; index++) {
    await client.track(`${index}`, { text: 'x'.repeat(900) });
    await sleep(0);
  }

  service.mockResolvedValue(answer({}));
  // With the twentieth new event, the client also sends the waiting events.
  for (let index = 700; index < 720; index++) await client.track(`${index}`);
  await waitFor(async () => expect(await received()).not.toEqual([]));
  const requests = await received();
  expect(requests).toHaveLength(1);
  expect(requests[0]?.length).toBeLessThan(350);
  expect(requests[0]?.slice(-200)).toEqual(Array.from({ length: 200 }, (_, index) => `${index + 519}`));
});

test('events are still sent if the service that measures advertising never replies', async () => {
  const forward = jest.spyOn(appsFlyer, 'logEvent').mockReturnValue(new Promise(() => undefined) as never);
  const client = startClient('online');
  service.mockResolvedValue(answer({ integrations: { 'Segment.io': {}, AppsFlyer: {} } }));
  for (let index = 0; index < 20; index++) void client.track(`${index}`);

  await waitFor(async () => expect((await received()).flat()).toHaveLength(19));
  expect(forward).toHaveBeenCalledTimes(20);
});
