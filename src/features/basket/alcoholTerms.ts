import { ALCOHOL_INFO } from '@/features/product/constants';
import { WebViewType } from '@/features/webView/constants';
import { getCmsContentFromStrapi } from '@/features/webView/helpers';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';

export const showAlcoholTnCPage = () =>
  navigate(Routes.WebView, {
    type: WebViewType.directUrl,
    directUrl: getCmsContentFromStrapi(ALCOHOL_INFO.PAGE_HANDLE),
  });
