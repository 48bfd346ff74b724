export type FilePermission = 'photoLibrary' | 'writeExternalStorage';

/** 'denied' may still be asked for; 'blocked' was refused for good. */
export type PermissionStatus = 'unavailable' | 'blocked' | 'limited' | 'granted' | 'denied';

/** Saving what the app made for the user. A call that fails gives null or false. Contents are base64. */
export type Files = {
  checkPermission(permission: FilePermission): Promise<PermissionStatus | null>;
  requestPermission(permission: FilePermission): Promise<PermissionStatus | null>;
  /** Gives the address of the file. */
  writeToCache(name: string, content: string): Promise<string | null>;
  removeFromCache(uri: string): Promise<boolean>;
  addToGallery(uri: string): Promise<boolean>;
  writePdfToDownloads(name: string, content: string): Promise<boolean>;
  /** Opens the share sheet of iOS. */
  share(uri: string): Promise<'shared' | 'dismissed' | 'unknown' | null>;
  /** A picked file as a value for `FormData.append`. */
  toFormPart(file: { uri: string; name: string; type: string }): Promise<Blob | null>;
  /** Keeps a download that only the app may show, and gives an address for a picture or PDF view. */
  keepPrivately(name: string, bytes: Uint8Array<ArrayBuffer>, type: string): Promise<string | null>;
  /** Removes those downloads, and the pickers' copies. */
  removePrivateFiles(): Promise<boolean>;
};
