import { type RootState, useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import {
  selectHasDefaultTovakMemberCard,
  selectHasLinkedTovakMemberCard,
} from '@/features/membership/selectors';
import { LOCALE, useLanguage } from '@/localisation/locale';

export const useIsSignedIn = () => useAppSelector((state) => Boolean(selectAccountAccessToken(state)));

export const useIsMember = () =>
  useAppSelector((state) => selectHasDefaultTovakMemberCard(state) || selectHasLinkedTovakMemberCard(state));

/**
 * Whether the customer can collect points. For this, they need a default card. Without a default card, the service reports no
 * progress, exactly as for a promotion that is used up.
 */
export const useCollectsPoints = () =>
  useAppSelector(
    (state) => Boolean(selectAccountAccessToken(state)) && selectHasDefaultTovakMemberCard(state),
  );

/** Whether the basket or its promotions are loading. */
export const selectIsBasketBusy = ({ app }: RootState) => app.basketLoading || app.promotionLoading;

export const useIsThai = () => useLanguage() === LOCALE.TH;
