import { configureStore, type Middleware, type StoreEnhancer } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { attachStore, storeFacade } from '@/core/storeFacade';
import { heldChannel } from './heldChannel';
import { persisted } from './persisted';
import { type RootState, rootReducer } from './rootReducer';

/**
 * Notifies subscribers only if the state has changed. Half of all actions only start a saga or report an event, and do not
 * change the state.
 */
const quietWhenUnchanged: StoreEnhancer = (create) => (reducer, initialState) => {
  const store = create(reducer, initialState);
  const subscribe: typeof store.subscribe = (listener) => {
    let seen = store.getState();
    return store.subscribe(() => {
      const state = store.getState();
      if (state === seen) return;
      seen = state;
      listener();
    });
  };
  return { ...store, subscribe };
};

export function configureAppStore(observers: Middleware[] = []) {
  const channel = heldChannel();
  const sagas = createSagaMiddleware({ channel });
  const store = configureStore({
    reducer: persisted<RootState>('root', rootReducer, { keep: ['flags'] }),
    // Payloads contain callbacks and errors, so the serializable check is off. The immutable check is not needed: the state is
    // frozen, so a mutation throws anyway.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(...observers, sagas),
    enhancers: (defaults) => defaults({ autoBatch: false }).concat(quietWhenUnchanged),
    devTools: false,
  });
  const persistor = persistStore(store);
  attachStore(store, persistor);

  function startSagas(root: Saga) {
    const task = channel.release(() => sagas.run(root));
    storeFacade.hasSagas = true;
    return task;
  }

  return { store, persistor, startSagas };
}
