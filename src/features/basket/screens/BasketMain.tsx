import { BC_ENABLE_STANDALONE_BASKET } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { OnceIdentified } from '@/features/account/components/OnceIdentified';
import { OpeningSkeleton } from '../components/BasketList/states';
import { Basket } from './Basket';
import { BasketWebView } from './BasketWebView';
import type { BasketScreenProps } from './types';

export function BasketMain(props: BasketScreenProps) {
  const isWebPage = useFeatureToggle(BC_ENABLE_STANDALONE_BASKET);
  return (
    <OnceIdentified skeleton={<OpeningSkeleton />}>
      {isWebPage ? <BasketWebView {...props} /> : <Basket {...props} />}
    </OnceIdentified>
  );
}
