import type { Persistor } from 'redux-persist';
import type { RootState } from '@/shell/store/rootReducer';

type Store = {
  getState(): RootState;
  dispatch(action: { type: string }): unknown;
  subscribe(listener: () => void): () => void;
};

let attached: { store: Store; persistor?: Persistor } | undefined;

/** Makes the Redux store available to `storeFacade`. `src/shell` calls this function when it creates the store. */
export function attachStore(store: Store, persistor?: Persistor) {
  attached = { store, persistor };
}

/** Gives access to the Redux store outside screens and sagas. Before the store exists, `getState` returns undefined. */
export const storeFacade = {
  getState: (): RootState | undefined => attached?.store.getState(),
  dispatch: (action: { type: string }): void => void attached?.store.dispatch(action),
  subscribe: (listener: () => void) => attached?.store.subscribe(listener),
  /** Whether the sagas run and have handled all actions that were dispatched before their start. Set by `src/shell`. */
  hasSagas: false,
  get persistor() {
    return attached?.persistor;
  },
};
