import { Platform } from '@/clients/types';
import { SHOPPING_PRODUCTS_PATH, SHOPPING_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { useAppSelector } from '@/core/storeHooks';
import { generateUrlWithParamsFromObject } from '@/core/urls';
import { selectIsExpressMode } from '@/features/app/selectors';
import {
  selectMultiStoreError,
  selectMultiStoreSelectedStoreSameDay,
  selectMultiStoreStoreCodesAsString,
} from '@/features/location/selectors';
import { ZipcodeError } from '@/features/location/types';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { useLanguage } from '@/localisation/locale';
import { device } from '@/platform/device';
import { useListParams } from './useListParams';

/**
 * Returns the URL of the products-list page. The URL contains no token, because the page reads the id token from its cookie.
 */
export function useProductsListMFEUrl() {
  const { carousel } = useListParams();
  const locale = useLanguage();

  return useAppSelector((state) => {
    const isOutOfArea = selectMultiStoreError(state) === ZipcodeError.OUT_OFF_AREA_ERROR;
    const storeCodes = isOutOfArea ? undefined : selectMultiStoreStoreCodesAsString(state).split(',');
    return generateUrlWithParamsFromObject(
      currentEnvConfig[SHOPPING_URL] + currentEnvConfig[SHOPPING_PRODUCTS_PATH],
      {
        searchParams: JSON.stringify({ filters: { collectionIds: [carousel?.collectionId] }, storeCodes }),
        collectionName: carousel?.title,
        isSameDayAllowedForStore: selectMultiStoreSelectedStoreSameDay(state),
        enableExpressDelivery: selectIsExpressMode(state),
        alcoholExpiryDate: selectDefaultTovakMemberCard(state)?.alcoholExpiryDate ?? undefined,
        locale,
        platform: Platform.APP,
        appVersion: device.appVersion,
      },
    );
  });
}
