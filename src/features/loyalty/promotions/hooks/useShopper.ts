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

/** Whether the customer can collect points. */
export const useCollectsPoints = () =>
  useAppSelector(
    (state) => Boolean(selectAccountAccessToken(state)) && selectHasDefaultTovakMemberCard(state),
  );

/** Whether the basket or its promotions are loading. */
export const selectIsBasketBusy = ({ app }: RootState) => app.basketLoading || app.promotionLoading;

export const useIsThai = () => useLanguage() === LOCALE.TH;
