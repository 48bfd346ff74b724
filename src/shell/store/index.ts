import { configureAppStore } from './configureAppStore';

export const { store, persistor } = configureAppStore();
