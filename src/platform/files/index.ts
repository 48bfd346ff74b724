import { attempt, guard } from '../guard';
import type { Files } from './types';

const cache = new Map<string, string>();
const privateAddresses: string[] = [];

/** Saves a file in the browser's download folder. A browser has no photo gallery, so photos are saved there too. */
const download = (name: string, content = cache.get(name)) =>
  attempt('Saving a download', () => {
    if (content === undefined) throw new Error('No such file');
    const link = document.createElement('a');
    const bytes = Uint8Array.from(atob(content), (character) => character.charCodeAt(0));
    link.href = URL.createObjectURL(new Blob([bytes], { type: 'application/octet-stream' }));
    link.download = name;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  });

export const files: Files = {
  checkPermission: async () => 'granted',
  requestPermission: async () => 'granted',
  async writeToCache(name, content) {
    cache.set(name, content);
    return name;
  },
  removeFromCache: async (name) => cache.delete(name),
  addToGallery: (name) => download(name),
  writePdfToDownloads: download,
  share: async (name) => ((await download(name)) ? 'shared' : null),
  toFormPart: ({ uri, name, type }) =>
    guard('Reading a file', null, async () => {
      privateAddresses.push(uri);
      return new File([await (await fetch(uri)).blob()], name, { type });
    }),
  async keepPrivately(_name, bytes, type) {
    const address = URL.createObjectURL(new Blob([bytes], { type }));
    privateAddresses.push(address);
    return address;
  },
  removePrivateFiles: () =>
    attempt('Removing files', () => {
      for (const address of privateAddresses.splice(0)) URL.revokeObjectURL(address);
    }),
};
