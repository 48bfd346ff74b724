/**
 * Creates a reducer that stores the action's payload in `field`, as in `builder.addCase(setLoadingAction, assign('loading'))`.
 */
export const assign =
  <const Field extends string>(field: Field) =>
  <State extends { [Key in Field]?: unknown }>(state: State, action: { payload: NoInfer<State[Field]> }) => {
    state[field] = action.payload;
  };
