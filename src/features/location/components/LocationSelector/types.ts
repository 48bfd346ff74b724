import type { AppNavigation } from '@/navigation/types';

/** The screen that mounts the selector. */
export type Host = { navigation: AppNavigation; routeName: string };
