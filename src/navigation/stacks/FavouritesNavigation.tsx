import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { usePopToTopStackOnBlur } from '../hooks/tabStackHooks';
import { Routes } from '../routes';
import type { ScreenProps } from '../types';
import { screen, titled } from './Stack';
import { TabStack } from './TabStack';

export function FavouritesNavigation({ navigation }: ScreenProps) {
  const title = useTranslation().t('favourites.title');
  const token = useAppSelector(selectAccountAccessToken);
  const firstScreen = token ? Routes.FavouriteList : Routes.NoAccount;
  usePopToTopStackOnBlur(navigation, Routes.Favourites, token);

  return (
    <TabStack options={{ animation: 'slide_from_right' }}>
      {screen(Routes.FavouriteList, titled(title, { headerLeftDisabled: true }), firstScreen)}
      {screen(Routes.FavouriteListDetails, { title })}
    </TabStack>
  );
}
