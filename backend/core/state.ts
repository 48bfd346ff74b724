const resets: (() => void)[] = [];

/** A service's memory: a record that starts afresh whenever the back end is reset. */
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
