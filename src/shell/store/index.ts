import { onLeavingFront } from '@/core/front';
import { configureAppStore } from './configureAppStore';

export const { store, persistor, startSagas } = configureAppStore();

// Changes are written a field a tick.
onLeavingFront(() => persistor.flush());
