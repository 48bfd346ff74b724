// The app imports only this encoder, because the package's main file would load all other barcode formats too.
declare module 'jsbarcode/bin/barcodes/CODE128' {
  export class CODE128 {
    constructor(value: string, options: object);
    valid(): boolean;
    /** A string with "1" for each black and "0" for each white unit of the barcode. */
    encode(): { data: string };
  }
}
