export type CodeKind =
  | 'code-128'
  | 'code-39'
  | 'code-93'
  | 'codabar'
  | 'ean-13'
  | 'ean-8'
  | 'itf'
  | 'upc-e'
  | 'qr'
  | 'pdf-417'
  | 'aztec'
  | 'data-matrix';

/** The back camera's picture, filling its parent. Without a camera it stays empty. */
export type BarcodeCameraProps = {
  kinds: readonly CodeKind[];
  /** Hears the codes in view, again and again for as long as they are. */
  onCodes: (codes: string[]) => void;
};
