import { useSelector } from 'react-redux';
import type { RootState } from '@/shell/store/rootReducer';

export type { RootState };
export const useAppSelector = useSelector.withTypes<RootState>();
