import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { Routes } from '@/navigation/routes';
import { trackPageViewEventAction } from '@/tracking/actions';
import * as actions from '../../actions';
import { dispatchAll } from '../../connectors';
import { prefetchFirstTabs } from '../../multiList/tabs';

export function useResultEffects(pageName: string, isMultiList: boolean) {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isMultiList) prefetchFirstTabs();
  }, [isMultiList]);

  useEffect(() => {
    if (isFocused)
      dispatchAll(actions.setCurrentPageAction(pageName), actions.setIsQuerySuggestionAction(false));
  }, [isFocused, pageName]);

  useDispatchWhen(
    true,
    () => trackPageViewEventAction({ currentPage: Routes.Collection, currentId: Routes.Collection }),
    [pageName],
  );
}
