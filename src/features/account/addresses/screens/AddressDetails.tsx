import { useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BC_ENABLE_MAP_ENHANCEMENT } from '@/configuration/flags/flagKeys';
import { useToggleAtStart } from '@/configuration/flags/useFeatureToggle';
import { sharedStyles } from '@/design/sharedStyles';
import { usePreventingScreenshots } from '@/navigation/hooks/screenHooks';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { FloatingButton } from '../components/parts';
import { CurrentAddressForm } from '../form';
import type { FormCommand } from '../form/types';

export function AddressDetails({ navigation, route }: ScreenProps<typeof Routes.AddressDetails>) {
  const { onStart, onClose, ...form } = route.params ?? {};
  const command = useRef<FormCommand>(null);
  const hasOwnButtons = useToggleAtStart(BC_ENABLE_MAP_ENHANCEMENT);
  usePreventingScreenshots(useDispatch(), navigation);

  function leaveSaved() {
    onStart?.();
    if (onClose) onClose();
    else navigation.goBack();
  }

  if (!hasOwnButtons)
    return <CurrentAddressForm addressId={form.addressId} addressIndex={form.addressIndex} />;
  return (
    <View style={sharedStyles.flex1}>
      <CurrentAddressForm {...form} hideHeaderButton formRef={command} onStart={leaveSaved} />
      <FloatingButton kind="close" onPress={() => command.current?.(true)} />
    </View>
  );
}
