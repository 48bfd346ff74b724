import { renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { files } from '@/platform/files/index.fake';
import type { PermissionStatus } from '@/platform/files/types';
import { useSavePdfToStorage, useSavePhotoToGallery } from './saveFiles';

type System = 'ios' | number;
type Answer = PermissionStatus | null;

/**
 * Simulates a phone and its replies to the permission requests. `system` is iOS or an Android API level. The first reply is for
 * the permission check, the others are for the requests.
 */
function arrange(system: System, ...[checked = 'granted', ...requested]: Answer[]) {
  jest.replaceProperty(Platform, 'OS', system === 'ios' ? 'ios' : 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(system);
  files.checkPermission.mockResolvedValueOnce(checked);
  for (const answer of requested) files.requestPermission.mockResolvedValueOnce(answer);
}

const trueFields = (result: object) =>
  Object.entries(result).flatMap(([field, value]) => (value ? [field] : []));
const asked = () => files.requestPermission.mock.calls.flat();

const savePhoto = (name = 'qr.png') =>
  renderHook(useSavePhotoToGallery).result.current.savePhotoToGallery('AA==', name).then(trueFields);
const savePdf = () =>
  renderHook(useSavePdfToStorage).result.current.savePdfToStorage('AA==', 'tax.pdf').then(trueFields);

describe('saving a photo', () => {
  test.each<[System, Answer[], string[], string[]]>([
    ['ios', ['granted'], [], ['isSavedPhoto']],
    ['ios', ['blocked'], [], ['isPermissionBlocked']],
    ['ios', [null], [], ['isPermissionUnavailable']],
    ['ios', ['denied', 'limited'], ['photoLibrary'], ['isPermissionLimited']],
    ['ios', ['denied', null], ['photoLibrary'], []],
    [29, ['denied', 'granted'], ['writeExternalStorage'], ['isSavedPhoto']],
    [29, ['denied', 'blocked'], ['writeExternalStorage'], ['isPermissionBlocked']],
  ])('on %p with the replies %p requests %p and returns %p', async (system, answers, requests, result) => {
    arrange(system, ...answers);
    expect(await savePhoto()).toEqual(result);
    expect(asked()).toEqual(requests);
    expect(files.writeToCache).toHaveBeenCalledTimes(result.includes('isSavedPhoto') ? 1 : 0);
  });

  test('needs no permission since Android 11', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(30);
    expect(await savePhoto()).toEqual(['isSavedPhoto']);
    expect([files.checkPermission.mock.calls, asked()]).toEqual([[], []]);
  });

  test('reports which step failed', async () => {
    files.writeToCache.mockResolvedValueOnce(null);
    expect(await savePhoto()).toEqual(['isErrorWhileWritingFileToCash']);
    files.addToGallery.mockResolvedValueOnce(false);
    expect(await savePhoto()).toEqual(['isErrorWhileMovingFileFromCashToGallery']);
    arrange(29, 'denied', null);
    await expect(savePhoto()).rejects.toThrow();
  });

  test('never writes outside the cache folder', async () => {
    await savePhoto('../../Documents/a.png');
    expect(files.writeToCache.mock.lastCall?.[0]).not.toMatch(/^\.|\//);
  });
});

describe('saving a PDF', () => {
  test.each<[number, Answer[], string[], string[]]>([
    [30, ['denied'], [], ['isSavedPdf']],
    [29, ['denied', 'granted'], ['writeExternalStorage'], ['isSavedPdf']],
    [29, ['denied', 'denied'], ['writeExternalStorage'], []],
    [30, [null], [], []],
  ])(
    'on Android %p with the permission replies %p, requests %p and returns %p',
    async (level, answers, requests, result) => {
      arrange(level, ...answers);
      expect(await savePdf()).toEqual(result);
      expect(asked()).toEqual(requests);
      expect(files.writePdfToDownloads).toHaveBeenCalledTimes(result.length);
    },
  );

  test('rejects if the file cannot be written', async () => {
    arrange(30);
    files.writePdfToDownloads.mockResolvedValueOnce(false);
    await expect(savePdf()).rejects.toThrow();
  });

  test.each([
    ['shared', ['isSavedPdf', 'isFileSharedIOS']],
    ['dismissed', []],
    ['unknown', ['isSavedPdf']],
    [null, 'rejected'],
  ] as const)('on iOS, if sharing ends as %p, returns %p and leaves no file', async (outcome, result) => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    files.share.mockResolvedValueOnce(outcome);
    expect(await savePdf().catch(() => 'rejected')).toEqual(result);
    expect(files.removeFromCache).toHaveBeenCalledWith('file:///cache/tax.pdf');
  });
});
