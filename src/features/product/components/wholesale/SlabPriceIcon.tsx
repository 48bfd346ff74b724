import { buildStrapiCDNURL } from '@/core/urls';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { ICONS_FILE_NAME, SLAB_PRICE_ICON_DEFAULT_SIZE } from '../../constants';
import { type CollectionContract, CollectionType, SLAB_PRICE_RIBBONS } from '../../types';

const SIZE = { width: SLAB_PRICE_ICON_DEFAULT_SIZE, height: SLAB_PRICE_ICON_DEFAULT_SIZE };

export function SlabPriceIcon({ collections }: { collections?: readonly CollectionContract[] }) {
  const fileName = useLanguage() === LOCALE.TH ? ICONS_FILE_NAME.SLABPRICE_TH : ICONS_FILE_NAME.SLABPRICE_EN;
  const ribbon = collections?.find(
    ({ type, title }) =>
      type === CollectionType.IMAGE_RIGHT_RIBBON && title === SLAB_PRICE_RIBBONS.RIBBON_SLAB_PRICING,
  );
  const uri = ribbon?.imageUrl || buildStrapiCDNURL(fileName);
  return <ResizedImage source={{ uri }} alt="" resizeMode="contain" {...SIZE} style={SIZE} />;
}
