// Unused. The app imports these from the files themselves.
export { SearchInputBox } from '@/features/search/components/SearchInputBox';
export { searchReducer as reducers } from '@/features/search/reducer';
export { searchSagas as sagas } from '@/features/search/saga';
export { SearchContainerVC as SearchContainerV2 } from '@/features/search/screens/SearchResults';
