import { useEffect, useState } from 'react';
import { FlexiPageComponents as Kind } from '@/clients/library/pageStructure/contracts';
import { useAppSelector } from '@/core/storeHooks';
import { getFlexiPageData } from '@/features/home/getFlexiPageData';
import { getPageComponents, isFlexiPageWithTitle, type PageStructure } from '@/features/home/pageStructure';
import { selectMultiStoreStoreCodesAsString } from '@/features/location/selectors';
import { useLanguage } from '@/localisation/locale';
import { trackError } from '@/tracking/trackError';

const NO_PAGE: PageStructure = [];

export function useFlexiPageData({ flexiPageHandle: pageHandle }: { flexiPageHandle?: string }) {
  const stores = useAppSelector(selectMultiStoreStoreCodesAsString);
  const [held, setHeld] = useState<{ pageHandle: string; stores: string; page: PageStructure }>();
  const [tries, setTries] = useState(0);
  const [failedRequest, setFailedRequest] = useState<string>();
  const language = useLanguage();
  const request = `${pageHandle} ${stores} ${language} ${tries}`;

  useEffect(() => {
    if (!pageHandle) return;
    let isCurrent = true;
    const storeCodes = stores ? stores.split(',') : [];
    getFlexiPageData({ pageHandle, language, storeCodes }).then(
      (page) => isCurrent && setHeld((last) => ({ pageHandle, stores, page: page ?? last?.page ?? NO_PAGE })),
      (failure) => {
        trackError(failure);
        if (isCurrent) setFailedRequest(request);
      },
    );
    return () => {
      isCurrent = false;
      setFailedRequest(undefined);
    };
  }, [pageHandle, stores, language, request]);

  const isThisPage = !!held && held.pageHandle === pageHandle;
  const page = isThisPage ? held.page : NO_PAGE;
  const components = getPageComponents(page);
  return {
    flexiPageStructure: page,
    flexiPageTitle: (isFlexiPageWithTitle(page) ? page.title : undefined) ?? pageHandle,
    flexiPageBrand: components.find((section) => section.component === Kind.BRAND)?.data,
    flexiPageBrandBanner: components.find((section) => section.component === Kind.BRANDING_BANNER)?.data,
    brandCategoryTree: components.find((section) => section.component === Kind.BRAND_CATEGORY_TREE)?.data,
    flexiPageLoading: !isThisPage || held.stores !== stores,
    hasFailed: failedRequest === request,
    retry: () => setTries(tries + 1),
  };
}
