export type FilePermission = 'photoLibrary' | 'writeExternalStorage';

/** 'denied': the app can ask again. 'blocked': the user refused permanently. */
export type PermissionStatus = 'unavailable' | 'blocked' | 'limited' | 'granted' | 'denied';

/** Saves and shares files. If a function fails, it returns null or false. `content` is Base64 text. */
export type Files = {
  checkPermission(permission: FilePermission): Promise<PermissionStatus | null>;
  requestPermission(permission: FilePermission): Promise<PermissionStatus | null>;
  /** Returns the URI of the file. */
  writeToCache(name: string, content: string): Promise<string | null>;
  removeFromCache(uri: string): Promise<boolean>;
  addToGallery(uri: string): Promise<boolean>;
  writePdfToDownloads(name: string, content: string): Promise<boolean>;
  /** Opens the share sheet of iOS. */
  share(uri: string): Promise<'shared' | 'dismissed' | 'unknown' | null>;
  /** Converts a picked file to a value for `FormData.append`. */
  toFormPart(file: { uri: string; name: string; type: string }): Promise<Blob | null>;
  /** Stores a download where only the app can read it. Returns a URI for an image or a PDF view. */
  keepPrivately(name: string, bytes: Uint8Array<ArrayBuffer>, type: string): Promise<string | null>;
  /** Removes all files that `keepPrivately` has stored, and the copies of files that the customer has picked. */
  removePrivateFiles(): Promise<boolean>;
};
