import { getRemoteValue } from '@/configuration/remoteConfig';
import { BANNER_CAROUSEL_SLIDE_TIMEOUT } from '@/configuration/remoteConfigKeys';
import { useAppSelector } from '@/core/storeHooks';
import { selectShoppingRamSpecificConfig } from '@/features/app/selectors';

/** Milliseconds between two automatic slides. */
export const useBannerCarouselSlideTimeout = () =>
  useAppSelector(
    (state) =>
      selectShoppingRamSpecificConfig(state)?.banner_slide_duration ??
      getRemoteValue(BANNER_CAROUSEL_SLIDE_TIMEOUT).asNumber(),
  );
