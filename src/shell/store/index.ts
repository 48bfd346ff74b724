import { onLeavingFront } from '@/core/front';
import { configureAppStore } from './configureAppStore';

export const { store, persistor, startSagas } = configureAppStore();

// redux-persist writes changes in small steps, so all are written at once when the app leaves the foreground. The microtask
// lets other listeners first put their changes into the store, such as drafts.
onLeavingFront(() => queueMicrotask(persistor.flush));
