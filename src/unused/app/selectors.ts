// Unused. Instead, the app uses `selectAppIsAuthDataWasFetched`.
import { selectAppIsAuthDataWasFetched } from '@/features/app/selectors';

export const getIsAuthDataWasFetched = selectAppIsAuthDataWasFetched;
