// Unused. The app imports everything below directly from the original files.
export { SearchInputBox } from '@/features/search/components/SearchInputBox';
export { searchReducer as reducers } from '@/features/search/reducer';
export { searchSagas as sagas } from '@/features/search/saga';
export { SearchContainerVC as SearchContainerV2 } from '@/features/search/screens/SearchResults';
