import type { Persistor } from 'redux-persist';
import type { RootState } from '@/shell/store/rootReducer';

type Store = {
  getState(): RootState;
  dispatch(action: { type: string }): unknown;
  subscribe(listener: () => void): () => void;
};

let attached: { store: Store; persistor?: Persistor } | undefined;

/** Called by the shell when it creates the store. */
export function attachStore(store: Store, persistor?: Persistor) {
  attached = { store, persistor };
}

/** The store for code outside screens and sagas. Modules may load before it exists: there is no state then. */
export const storeFacade = {
  getState: (): RootState | undefined => attached?.store.getState(),
  dispatch: (action: { type: string }): void => void attached?.store.dispatch(action),
  subscribe: (listener: () => void) => attached?.store.subscribe(listener),
  /** Set by the shell when the sagas have caught up with the actions from before their start. */
  hasSagas: false,
  get persistor() {
    return attached?.persistor;
  },
};
