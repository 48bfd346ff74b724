import { PixelRatio } from 'react-native';
import { APP_ASSETS_URL, IMAGE_HOST_URL, RESIZE_IMG_URL } from '@/configuration/configKeys';
import { configs, currentEnvConfig, webOrigin } from '@/configuration/environment';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';

/** The size at which a view draws a picture, in layout units. Only numbers count, so a style serves. */
export type DrawnSize = { width?: unknown; height?: unknown };

let resizablePrefixes: string[] | undefined;

function listResizablePrefixes() {
  return [configs.development, configs.qa, configs.production].flatMap((config) => {
    const assetHost = webOrigin(config[RESIZE_IMG_URL]);
    const imageHost = webOrigin(config[IMAGE_HOST_URL] ?? '');
    const contentHost = webOrigin(config[APP_ASSETS_URL]);
    return [assetHost && `${assetHost}/`, imageHost, contentHost].filter((prefix) => prefix !== undefined);
  });
}

function isResizable(url: string) {
  resizablePrefixes ??= listResizablePrefixes();
  return resizablePrefixes.some((prefix) => url.includes(prefix));
}

const inPixels = (length: unknown) =>
  typeof length === 'number' ? PixelRatio.getPixelSizeForLayoutSize(length) : '';

/** The address at which the resize service delivers one of the retailer's pictures in the size drawn. */
export function getResizedImgUri(
  size: DrawnSize,
  url: string | null | undefined,
  resizeMode = 'contain',
): string | undefined {
  if (!url) return undefined;
  if (!getFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG) || !isResizable(url)) return url;

  const mode = resizeMode === 'cover' ? 'fill' : 'fit';
  const box = `${inPixels(size.width)}:${inPixels(size.height)}`;
  return `${currentEnvConfig[RESIZE_IMG_URL]}${mode}:${box}:0/gravity:ce/plain/${url}`;
}

/** In the browser a packaged picture is a record too, but its address is a path and so stays as it is. */
export function getResizedImgSource<Source extends number | { uri?: string | null }>(
  source: Source,
  size: DrawnSize,
): Source {
  if (typeof source !== 'object') return source;
  const uri = getResizedImgUri(size, source.uri);
  return uri && uri !== source.uri ? { ...source, uri } : source;
}
