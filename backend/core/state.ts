const resets: (() => void)[] = [];

/** Creates the state of a service. `resetMemory` restores the initial state of all services. */
export function memory<State extends object>(initial: () => State): State {
  const state = initial();
  resets.push(() => {
    for (const field of Object.keys(state)) Reflect.deleteProperty(state, field);
    Object.assign(state, initial());
  });
  return state;
}

export function resetMemory() {
  for (const reset of resets) reset();
}
