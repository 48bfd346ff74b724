import { View } from 'react-native';
import type { PdfPageProps } from './types';

export const PdfPage = ({ uri }: PdfPageProps) => <View testID="pdf_page" aria-label={uri} />;
