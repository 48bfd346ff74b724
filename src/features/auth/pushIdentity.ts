import { push } from '@/platform/push';

export const PUSH_CARD_ALIAS = 'Tovak Active TMID';

export function GetOneSignalUserDetails(customerId: string | undefined) {
  if (!customerId) return;
  push.login(customerId);
  push.addTags({ is_logged_in: '1', user_id: customerId });
}

export function removePushIdentity() {
  push.removeAliases([PUSH_CARD_ALIAS]);
  push.removeTags(['is_logged_in', 'user_id', 'active_tmid']);
  push.removeTriggers(['categoryNavigation', 'paymentSuccess', 'addToBasket']);
}
