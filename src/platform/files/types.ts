export type FilePermission = 'photoLibrary' | 'writeExternalStorage' | 'readMediaImages';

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
};
