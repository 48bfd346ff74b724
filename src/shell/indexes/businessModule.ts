export { BusinessDetails } from '@/features/membership/business/screens/BusinessDetails';
export { BusinessOnboarding } from '@/features/membership/business/screens/BusinessOnboarding';
export { businessReducer as reducers } from '@/features/membership/reducer';
