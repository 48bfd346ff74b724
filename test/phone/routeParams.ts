import { Routes } from '@/navigation/routes';
import { sampleOrigin } from '@/platform/host';

/** What the routes that show something in particular are opened with. Any other is opened without parameters. */
export async function routeParams(_store: unknown): Promise<Record<string, object>> {
  return {
    [Routes.ProductDetails]: { productId: 'gid://shopify/Product/31102' },
    [Routes.WebView]: { type: 'DIRECT_URL', directUrl: `${sampleOrigin}/en` },
    [Routes.WebViewV2]: { directUrl: `${sampleOrigin}/en` },
  };
}
