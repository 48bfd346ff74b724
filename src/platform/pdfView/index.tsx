import type { PdfPageProps } from './types';

export const PdfPage = ({ uri, width, height }: PdfPageProps) => (
  <embed
    data-testid="pdf_page"
    type="application/pdf"
    src={`${uri}#toolbar=0&view=Fit`}
    width={width}
    height={height}
  />
);
