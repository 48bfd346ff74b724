import { stateAfter } from '@test/stateAfter';
import { removeEventAction, storeEventAction } from '@/tracking/actions';

test('the event log lists what came since it was cleared, newest first and dated', () => {
  const event = (eventName: string) => storeEventAction({ eventName });
  const insertDate = expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
  expect(
    stateAfter(event('a'), removeEventAction({}), event('b'), event('c')).analyticsEvents.data,
  ).toMatchObject([
    { eventName: 'c', insertDate },
    { eventName: 'b', insertDate },
  ]);
});
