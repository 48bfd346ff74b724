import { onLeavingFront } from '@/core/front';
import { configureAppStore } from './configureAppStore';

export const { store, persistor, startSagas } = configureAppStore();

// Changes are written a field a tick. What others put into the store as the app leaves, such as a draft, is to be among them.
onLeavingFront(() => queueMicrotask(persistor.flush));
