export { AddToFavouriteModals } from '@/features/favourites/components/AddToFavouriteModals';
export { FavouriteDetailsScreen as FavouriteListDetails } from '@/features/favourites/screens/FavouriteDetailsScreen';
export { FavouriteListScreen as FavouriteList } from '@/features/favourites/screens/FavouriteListScreen';
