import { configureStore, type Middleware } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { attachStore } from '@/core/storeFacade';
import { heldChannel } from './heldChannel';
import { persisted } from './persisted';
import { type RootState, rootReducer } from './rootReducer';

export function configureAppStore(observers: Middleware[] = []) {
  const channel = heldChannel();
  const sagas = createSagaMiddleware({ channel });
  const store = configureStore({
    reducer: persisted<RootState>('root', rootReducer, { keep: ['flags'], twoLevels: true }),
    // Payloads carry callbacks and caught errors.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: { warnAfter: 250 } }).concat(...observers, sagas),
    devTools: false,
  });
  const persistor = persistStore(store);
  attachStore(store, persistor);
  const startSagas = (root: Saga) => channel.release(() => sagas.run(root));
  return { store, persistor, startSagas };
}
