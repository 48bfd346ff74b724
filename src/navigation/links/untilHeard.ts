type Listen<Event> = (listener: (event: Event) => void) => () => void;

/**
 * Stores the last event that arrives while there is no listener, for example during maintenance. The next listener gets that
 * event.
 */
export function untilHeard<Event>(listen: Listen<Event>): Listen<Event> {
  let isSubscribed = false;
  let heard: ((event: Event) => void) | undefined;
  let missed: [Event] | undefined;

  function receive(event: Event) {
    if (heard) heard(event);
    else missed = [event];
  }

  return (listener) => {
    if (!isSubscribed) listen(receive);
    isSubscribed = true;
    heard = listener;
    const waiting = missed;
    missed = undefined;
    if (waiting) listener(...waiting);
    return () => {
      if (heard === listener) heard = undefined;
    };
  };
}
