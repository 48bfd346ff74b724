import { useEffect, useState } from 'react';
import { VOROVIRAR_TOOLTIP_SHOWN_STORAGE_KEY } from '@/configuration/constants/values';
import {
  SHOPPING_VOROVIRAR_ENABLED,
  SHOPPING_VOROVIRAR_TOOLTIP_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountCustomerId } from '@/features/account/selectors';
import { keyValue } from '@/platform/keyValue';
import { useIsInFront } from '../hooks/useIsInFront';

export function useShowVorovIrarIcon() {
  const hasMall = useFeatureToggle(SHOPPING_VOROVIRAR_ENABLED);
  return useFeatureToggle(SHOPPING_VOROVIRAR_TOOLTIP_ENABLED) && hasMall;
}

/**
 * Shows customers a hint, once per installation. The hint says where to find the favourite lists, because the mall's button has
 * replaced the button of these lists.
 */
export function useTabBarButton() {
  const customerId = useAppSelector(selectAccountCustomerId);
  const showNewVorovIrarTooltip = useShowVorovIrarIcon() && Boolean(customerId);
  const [isVorovIrarTooltipVisible, setVisible] = useState(false);
  // Waits until the tab bar is visible: a new customer registers on a web page, which the hint would cover.
  const isDue = useIsInFront() && showNewVorovIrarTooltip;

  useEffect(() => {
    if (!isDue) return;
    let isWanted = true;
    keyValue.getItem(VOROVIRAR_TOOLTIP_SHOWN_STORAGE_KEY).then((shown) => {
      if (shown === 'true' || !isWanted) return;
      setVisible(true);
      keyValue.setItem(VOROVIRAR_TOOLTIP_SHOWN_STORAGE_KEY, 'true');
    });
    return () => {
      isWanted = false;
    };
  }, [isDue]);

  return { showNewVorovIrarTooltip, isVorovIrarTooltipVisible, onCloseTooltip: () => setVisible(false) };
}
