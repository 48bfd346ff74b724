import { SHOPPING_PDP_REVAMP_SCREEN_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useShoppingNavigation } from '../hooks/useShoppingNavigation';
import { Header, type HeaderProps } from './Header';

/** Its left button returns to the remembered route. With the product page as a screen, a pop does that. */
export function ReturningHeader(props: HeaderProps) {
  const { onPressHeaderLeft } = useShoppingNavigation(props.navigation);
  const isRevampScreen = useFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED);
  return <Header {...props} onPressHeaderLeft={isRevampScreen ? undefined : onPressHeaderLeft} />;
}
