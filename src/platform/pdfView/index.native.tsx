import PdfRendererView from 'react-native-pdf-renderer';
import type { PdfPageProps } from './types';

export const PdfPage = ({ uri, width, height }: PdfPageProps) => (
  <PdfRendererView testID="pdf_page" singlePage source={uri} style={{ flex: 0, width, height }} />
);
