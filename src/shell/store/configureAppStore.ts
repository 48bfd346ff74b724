import { configureStore, type Middleware, type StoreEnhancer } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { attachStore, storeFacade } from '@/core/storeFacade';
import { heldChannel } from './heldChannel';
import { persisted } from './persisted';
import { type RootState, rootReducer } from './rootReducer';

/**
 * Notifies subscribers only if the state has changed. Half of all actions only start a saga or report an event, and do not
 * change the state. The states are compared once for all subscribers, because a screen can have a thousand of them.
 */
const quietWhenUnchanged: StoreEnhancer = (create) => (reducer, initialState) => {
  const store = create(reducer, initialState);
  const subscribers = new Set<{ listener: () => void }>();
  let seen = store.getState();
  store.subscribe(() => {
    const state = store.getState();
    if (state === seen) return;
    seen = state;
    for (const { listener } of [...subscribers]) {
      listener();
      // The listener has changed the state again, and all subscribers have been notified of that change.
      if (seen !== state) return;
    }
  });
  function subscribe(listener: () => void) {
    const subscriber = { listener };
    subscribers.add(subscriber);
    return () => void subscribers.delete(subscriber);
  }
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
