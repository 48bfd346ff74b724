import { stateAfter } from '@test/stateAfter';
import { removeEventAction, storeEventAction } from '@/tracking/actions';

test('the event log lists the events since it was last cleared, newest first and with their date', () => {
  const event = (eventName: string) => storeEventAction({ eventName });
  const insertDate = expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
  expect(
    stateAfter(event('a'), removeEventAction({}), event('b'), event('c')).analyticsEvents.data,
  ).toMatchObject([
    { eventName: 'c', insertDate },
    { eventName: 'b', insertDate },
  ]);
});
