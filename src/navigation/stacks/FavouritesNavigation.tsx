import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { Routes } from '../routes';
import { screen, titled } from './Stack';
import { TabStack } from './TabStack';

export function FavouritesNavigation() {
  const title = useTranslation().t('favourites.title');
  const token = useAppSelector(selectAccountAccessToken);
  const firstScreen = token ? Routes.FavouriteList : Routes.NoAccount;

  return (
    <TabStack options={{ animation: 'slide_from_right' }}>
      {screen(Routes.FavouriteList, titled(title, { headerLeftDisabled: true }), firstScreen)}
      {screen(Routes.FavouriteListDetails, { title })}
    </TabStack>
  );
}
