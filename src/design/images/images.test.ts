import { PixelRatio } from 'react-native';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { getResizedImgSource, getResizedImgUri } from './getResizedImgUri';

jest.mock('@/configuration/environment', () => {
  const production = {
    RESIZE_IMG_URL: 'https://assets.test/preset:sharp/resize:',
    IMAGE_HOST_URL: 'https://images.test',
    APP_ASSETS_URL: 'https://content.test/uploads/',
  };
  return {
    ...jest.requireActual('@/configuration/environment'),
    currentEnv: 'production',
    currentEnvConfig: production,
    configs: {
      development: {},
      qa: { IMAGE_HOST_URL: 'https://qa-images.test', APP_ASSETS_URL: '' },
      preProduction: { IMAGE_HOST_URL: 'https://pre-images.test' },
      production,
    },
  };
});

const PHOTO = 'https://images.test/rice.png?v=2';
const resized = (fields: string, url = PHOTO) =>
  `https://assets.test/preset:sharp/resize:${fields}:0/gravity:ce/plain/${url}`;

describe('resizing', () => {
  beforeEach(() => {
    setRemoteValues({ [PERFORMANCE_IMPROVEMENTS_FLAG]: true });
    jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
  });

  test.each([
    [{ width: 150, height: 100.4 }, undefined, 'fit:450:301'],
    [{ height: 190 }, 'cover', 'fill::570'],
    [{ width: '100%' }, 'stretch', 'fit::'],
  ])('a picture of size %j in mode %s is requested as %s', (size, mode, fields) => {
    expect(getResizedImgUri(size, PHOTO, mode)).toBe(resized(fields));
  });

  test.each([
    ['https://assets.test/a.png', true],
    ['https://content.test/other/a.png', true],
    ['https://qa-images.test/a.png', true],
    ['https://proxy.test/?from=https://images.test/a.png', true],
    ['https://assets.test.example/a.png', false],
    ['https://pre-images.test/a.png', false],
    ['https://elsewhere.test/a.png', false],
  ])('%s is resized: %s', (url, isResized) => {
    expect(getResizedImgUri({ width: 10 }, url)).toBe(isResized ? resized('fit:30:', url) : url);
  });

  test('nothing is resized while the flag is off', () => {
    setRemoteValues({ [PERFORMANCE_IMPROVEMENTS_FLAG]: false });
    expect(getResizedImgUri({ width: 10 }, PHOTO)).toBe(PHOTO);
  });

  test('an image source keeps its other fields; built-in and empty images do not change', () => {
    const size = { width: 10, height: 10 };
    expect(getResizedImgSource({ uri: PHOTO, priority: 'high' }, size)).toEqual({
      uri: resized('fit:30:30'),
      priority: 'high',
    });
    expect(getResizedImgSource(7, size)).toBe(7);
    expect(getResizedImgUri(size, '')).toBeUndefined();
    expect(getResizedImgSource({ uri: '' }, size)).toEqual({ uri: '' });
  });
});
