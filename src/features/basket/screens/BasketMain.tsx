import { BC_ENABLE_STANDALONE_BASKET } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Basket } from './Basket';
import { BasketWebView } from './BasketWebView';
import type { BasketScreenProps } from './types';

export function BasketMain(props: BasketScreenProps) {
  return useFeatureToggle(BC_ENABLE_STANDALONE_BASKET) ? <BasketWebView {...props} /> : <Basket {...props} />;
}
