import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { useDispatch } from 'react-redux';
import { useDebounce } from '@/core/useDebounce';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';

const QUIET_MS = 5000;

/** Reports a series of scrolls as one analytics event, 5 seconds after the last scroll. */
export function useCategoryScrollAnalytics(positionOnPage?: number) {
  const dispatch = useDispatch();
  const navigation = use(NavigationContext);
  const routeName = use(NavigationRouteContext)?.name;
  const [report] = useDebounce({
    delay_ms: QUIET_MS,
    fn: (sourceEvent: string, pageName: string | undefined, wasFocused: boolean) => {
      if (!wasFocused) return;
      const position = positionOnPage !== undefined && { positionOnPage };
      dispatch(
        trackSDKEventAction(AnalyticsEvents.Shopping.CATEGORY_SCROLL, { ...position, pageName, sourceEvent }),
      );
    },
  });

  function onScrollStart(sourceEvent: string, pageName?: string) {
    report(sourceEvent, pageName ?? routeName, !!navigation?.isFocused());
  }
  return { onScrollStart };
}
