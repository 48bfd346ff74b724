import { createQueue } from '@/core/createQueue';
import { watchForLogout } from './graphql/openRequests';

/**
 * For the changes of one record: each goes out when the one before has ended, also when nobody waits for that any longer.
 * Otherwise an older one could come last, and win.
 */
export function createOrder() {
  let inTurn = createQueue();
  let hasLeft = watchForLogout();

  return <Reply>(send: () => Promise<Reply>) => {
    // The next customer waits for nobody.
    if (hasLeft()) {
      inTurn = createQueue();
      hasLeft = watchForLogout();
    }
    const isOver = hasLeft;
    return inTurn(() => {
      if (isOver()) throw new Error('The customer has left');
      return send();
    });
  };
}
