export type PickedFile = {
  uri: string;
  name: string;
  /** The MIME type. */
  type: string;
  size?: number;
  width?: number;
  height?: number;
};

export type PickFailure = { code: string; message: string };

/** The code when the camera may not be used. */
export const NO_CAMERA = 'permission';

/** Null when the customer chose nothing. */
export type Pick = { file: PickedFile } | { error: PickFailure } | null;

/** Each gives one file, as a copy that only the app can read. */
export type Pickers = {
  /** Asks for the camera when it may not be used yet. The photo stays out of the photo library. */
  takePhoto(): Promise<Pick>;
  pickPhoto(): Promise<Pick>;
  pickPdf(): Promise<Pick>;
  /** Android may end the app while the camera or the gallery is open. The next one gets the photo here, once. */
  takeLostPhoto(): Promise<Pick>;
};

export type PickSource = Exclude<keyof Pickers, 'takeLostPhoto'>;
