import { isAxiosError } from 'axios';
import { useState } from 'react';
import { FlexiPageComponents as Kind } from '@/clients/library/pageStructure/contracts';
import { useAppSelector } from '@/core/storeHooks';
import { useLoad } from '@/core/useLoad';
import { getFlexiPageData } from '@/features/home/getFlexiPageData';
import { getPageComponents, isFlexiPageWithTitle, type PageStructure } from '@/features/home/pageStructure';
import { selectMultiStoreStoreCodesAsString } from '@/features/location/selectors';
import { currentLanguage } from '@/localisation/translator';
import { trackError } from '@/tracking/trackError';

const NO_PAGE: PageStructure = [];

/** Whether the service replied that the page no longer exists. */
const isGone = (failure: unknown) =>
  isAxiosError(failure) && [404, 410].includes(failure.response?.status ?? 0);

export function useFlexiPageData({ flexiPageHandle: pageHandle }: { flexiPageHandle?: string }) {
  const stores = useAppSelector(selectMultiStoreStoreCodesAsString);
  const [held, setHeld] = useState<{ pageHandle: string; stores: string; page: PageStructure }>();
  const { hasFailed, retry } = useLoad(
    pageHandle && [pageHandle, stores],
    async () => {
      const storeCodes = stores ? stores.split(',') : [];
      return getFlexiPageData({ pageHandle, language: currentLanguage(), storeCodes });
    },
    (page) => pageHandle && setHeld((last) => ({ pageHandle, stores, page: page ?? last?.page ?? NO_PAGE })),
    {
      onFailure(failure) {
        trackError(failure);
        if (pageHandle && isGone(failure)) setHeld({ pageHandle, stores, page: NO_PAGE });
      },
    },
  );

  const isThisPage = !!held && held.pageHandle === pageHandle;
  const isLoading = !isThisPage || held.stores !== stores;
  const page = isThisPage ? held.page : NO_PAGE;
  const components = getPageComponents(page);
  return {
    flexiPageStructure: page,
    flexiPageTitle: (isFlexiPageWithTitle(page) ? page.title : undefined) ?? pageHandle,
    flexiPageBrand: components.find((section) => section.component === Kind.BRAND)?.data,
    flexiPageBrandBanner: components.find((section) => section.component === Kind.BRANDING_BANNER)?.data,
    brandCategoryTree: components.find((section) => section.component === Kind.BRAND_CATEGORY_TREE)?.data,
    flexiPageLoading: isLoading,
    // If a reload fails, the page that is already loaded stays visible and no error is shown.
    hasFailed: hasFailed && isLoading,
    retry,
  };
}
