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

/**
 * Props of the camera view, which shows the picture of the back camera and fills its parent. Without a camera the view stays
 * empty.
 */
export type BarcodeCameraProps = {
  kinds: readonly CodeKind[];
  /** Called with all visible codes, again and again while they are visible. */
  onCodes: (codes: string[]) => void;
};
