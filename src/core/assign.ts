/** Creates a reducer that stores the payload in `field`: `builder.addCase(setLoadingAction, assign('loading'))`. */
export const assign =
  <const Field extends string>(field: Field) =>
  <State extends { [Key in Field]?: unknown }>(state: State, action: { payload: NoInfer<State[Field]> }) => {
    state[field] = action.payload;
  };
