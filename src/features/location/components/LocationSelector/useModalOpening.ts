import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAccountIsOnboarded } from '@/features/account/selectors';
import { selectAppIsSplashedClosed } from '@/features/app/selectors';
import { useCurrentRouteName } from '@/navigation/hooks/useCurrentRouteName';
import { Routes } from '@/navigation/routes';
import { setZipCodeModalVisibleAction } from '../../actions';
import { useZipCodeModalVisible } from '../../hooks/useZipCodeModalVisible';
import {
  selectIsLocationAutoSelected,
  selectIsZipCodeForced,
  selectMultiStoreZipcode,
} from '../../selectors';

const HOST_ROUTES: string[] = [Routes.HomePage, Routes.MemberCardList];

/** A request for the modal waits for the host screen, unless the app chose the location that is held. */
export function useModalOpening() {
  const { isZipCodeModalVisible: isRequested, setIsZipCodeModalVisible } = useZipCodeModalVisible();
  const hasZipCode = Boolean(useAppSelector(selectMultiStoreZipcode));
  const isForced = useAppSelector(selectIsZipCodeForced);
  const isAutoSelected = useAppSelector(selectIsLocationAutoSelected);
  const isOnboarded = useAppSelector(selectAccountIsOnboarded);
  const isSplashClosed = useAppSelector(selectAppIsSplashedClosed);
  const isOnHost = HOST_ROUTES.includes(useCurrentRouteName() ?? '');
  const [isPermitted, setIsPermitted] = useState(false);

  useDispatchWhen(isForced && isSplashClosed && !hasZipCode, () => setZipCodeModalVisibleAction(true));

  useEffect(() => {
    const mayOpen =
      isAutoSelected && hasZipCode ? isRequested : isOnHost && (isRequested || (isOnboarded && !hasZipCode));
    if (mayOpen) setIsPermitted(true);
  }, [isAutoSelected, hasZipCode, isRequested, isOnHost, isOnboarded]);

  function close() {
    setIsZipCodeModalVisible(false);
    setIsPermitted(false);
  }

  return { isOpen: isPermitted && isRequested, close };
}
