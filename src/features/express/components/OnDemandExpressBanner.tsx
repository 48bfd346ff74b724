import { useDispatch } from 'react-redux';
import { SHOPPING_EXPRESS_ENTRY_POINT_ANIMATION_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { InView } from '@/design/components/InView';
import { spaces } from '@/design/tokens/spaces';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { useExpressDelivery } from '../hooks/useExpressDelivery';
import { ExpressBanner } from './ExpressBanner';

let firstAnswer: boolean | undefined;

/**
 * Reads the flag when the banner first appears, because the flags are not known yet while this file loads. The value is then
 * kept until the app ends.
 */
function isAnimationEnabled() {
  firstAnswer ??= getFeatureToggle(SHOPPING_EXPRESS_ENTRY_POINT_ANIMATION_ENABLED);
  return firstAnswer;
}

/** The banner that opens express mode. It is visible while an express store takes orders. */
export function OnDemandExpressBanner() {
  const dispatch = useDispatch();
  const { showExpressEntry, navigateToExpressHome } = useExpressDelivery();

  function countImpression(isInView: boolean) {
    if (isInView) dispatch(trackSDKEventAction(AnalyticsEvents.Shopping.EXPRESS_ENTRY_POINT_IMPRESSION));
  }

  if (!showExpressEntry) return null;
  return (
    <InView onChange={countImpression} style={{ marginVertical: spaces.tds_global_space_8 }}>
      <ExpressBanner isAnimated={isAnimationEnabled()} onPress={navigateToExpressHome} />
    </InView>
  );
}
