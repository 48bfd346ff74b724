// The package's entry brings every symbology and its renderers; only this encoder is wanted.
declare module 'jsbarcode/bin/barcodes/CODE128' {
  export class CODE128 {
    constructor(value: string, options: object);
    valid(): boolean;
    /** A "1" for each dark module and a "0" for each light one. */
    encode(): { data: string };
  }
}
