// Unused. The app imports from the files directly.
export { SearchInputBox } from '@/features/search/components/SearchInputBox';
export { searchReducer as reducers } from '@/features/search/reducer';
export { searchSagas as sagas } from '@/features/search/saga';
export { SearchContainerVC as SearchContainerV2 } from '@/features/search/screens/SearchResults';
