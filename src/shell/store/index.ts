import { AppState } from 'react-native';
import { configureAppStore } from './configureAppStore';

export const { store, persistor, startSagas } = configureAppStore();

// Changes are written a field a tick, and an app in the background may be ended at any moment.
AppState.addEventListener('change', (appState) => appState !== 'active' && persistor.flush());
