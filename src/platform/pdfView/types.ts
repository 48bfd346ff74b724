/** Props of a view that shows the first page of a PDF file on the device. */
export type PdfPageProps = { uri: string; width: number; height: number };
