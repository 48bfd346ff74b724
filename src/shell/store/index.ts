import { onLeavingFront } from '@/core/front';
import { configureAppStore } from './configureAppStore';

export const { store, persistor, startSagas } = configureAppStore();

// Writes all changes to storage when the app leaves the foreground, because redux-persist may not have written them all yet.
// The microtask lets other listeners first put their changes, such as drafts, into the Redux store.
onLeavingFront(() => queueMicrotask(persistor.flush));
