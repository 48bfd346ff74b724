import { customers } from '@backend/data/customers';
import { openSession } from '@backend/services/auth';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { renderHook } from '@testing-library/react-native';
import { useOviloData } from './useOviloData';

const AUTH = '/sites/lifestyle/auth';

async function ask(customer: (typeof customers)[number]) {
  const { idToken } = openSession(customer);
  const [noThaiId, nonMember, dispatch] = [jest.fn(), jest.fn(), jest.fn()];
  const shown = flashMessages();
  const { fetchData } = renderHook(() => useOviloData(idToken)).result.current;
  const tokens = await fetchData(noThaiId, nonMember, '001', dispatch);
  return { tokens, noThaiId, nonMember, dispatch, messages: shown.map(({ message }) => message) };
}

test.each([
  ['nonMember', customers[1], 'required_tmid'],
  ['noThaiId', customers[2], 'no_citizen_id_on_tmid'],
] as const)('the error "%s" opens its pop-up, not the partner’s page', async (popup, customer, reason) => {
  const outcome = await ask(customer);
  expect(outcome).toMatchObject({ tokens: undefined, messages: [] });
  expect(outcome[popup]).toHaveBeenCalledWith(true);
  expect(JSON.stringify(outcome.dispatch.mock.calls)).toContain(reason);
  expect(backend.received(AUTH)).toEqual([]);
});

test.each([
  { on: 'encryptPiiData', drop: true },
  { on: AUTH, status: 503 },
  { on: AUTH, reply: { data: {} } },
])('the fault %j shows the general error message', async (fault) => {
  backend.fault(fault);
  expect(await ask(customers[0])).toMatchObject({ tokens: undefined, messages: ['An error occurred'] });
});
