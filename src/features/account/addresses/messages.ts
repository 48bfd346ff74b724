import { BC_HIDE_INFO_MESSAGES } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { showSuccess } from '@/design/flashMessage/outcomeMessages';

export function showSaved() {
  if (!getFeatureToggle(BC_HIDE_INFO_MESSAGES)) showSuccess('address.message.addressDetailSaved');
}
