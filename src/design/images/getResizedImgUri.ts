import { PixelRatio } from 'react-native';
import { APP_ASSETS_URL, IMAGE_HOST_URL, RESIZE_IMG_URL } from '@/configuration/configKeys';
import { configs, currentEnvConfig, webOrigin } from '@/configuration/environment';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';

/** The size of a picture on the screen, in layout units. Values that are not numbers are ignored, so a style can be passed. */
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

/**
 * Returns the URL at which the resize service delivers the picture in the given size. Pictures that are not from the retailer
 * keep their URL.
 */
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

/**
 * Does the same as `getResizedImgUri` for an image source. The app's own images are not resized: they are numbers on phones,
 * and objects with a relative URL in the browser.
 */
export function getResizedImgSource<Source extends number | { uri?: string | null }>(
  source: Source,
  size: DrawnSize,
): Source {
  if (typeof source !== 'object') return source;
  const uri = getResizedImgUri(size, source.uri);
  return uri && uri !== source.uri ? { ...source, uri } : source;
}
