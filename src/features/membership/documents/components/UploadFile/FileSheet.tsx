import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { ScrollSheet } from '@/design/components/ScrollSheet';
import { ScreenState } from '@/design/molecules/ScreenState';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { appLoadingSelector } from '@/features/app/selectors';
import { CloseIcon } from '@/icons';
import { PdfPage } from '@/platform/pdfView';
import { PDF_TYPE } from '../../constants';
import type { ShownFile } from '../../useDocumentSlots';

const PICTURE_WIDTH = 320;

type Props = {
  visible: boolean;
  title: string;
  /** If set, this example is shown instead of the file. */
  example?: ImageSourcePropType;
  file?: ShownFile;
  onRetry: () => void;
  onClose: () => void;
};

/** Shows the customer's file, or an example of the required document. */
export function FileSheet({ visible, title, example, file, onRetry, onClose }: Props) {
  const { t } = useTranslation();
  const header = (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {example ? `${t('TMIDGeneration.uploadFile.example')} : ${title}` : title}
      </Text>
      <IconButton
        {...spokenName(t('screens.close'))}
        icon={<CloseIcon />}
        accessibilityId="close_example_button"
        onPress={onClose}
      />
    </View>
  );

  return (
    <ScrollSheet visible={visible} onClose={onClose} share={0.9} header={header}>
      <View style={styles.content}>
        {example ? (
          <Image source={example} resizeMode="contain" style={styles.example} />
        ) : (
          <Preview file={file} onRetry={onRetry} />
        )}
      </View>
    </ScrollSheet>
  );
}

function Preview({ file, onRetry }: Pick<Props, 'file' | 'onRetry'>) {
  const window = useWindowDimensions();
  const isLoading = useAppSelector(appLoadingSelector);
  if (!file?.uri) return <ScreenState isEmpty isLoading={isLoading} hasFailed onRetry={onRetry} />;
  if (file.type === PDF_TYPE)
    return <PdfPage uri={file.uri} width={window.width * 0.9} height={window.height * 0.5} />;
  const size = { width: PICTURE_WIDTH, height: (300 * (file.height || 1)) / (file.width || 1) };
  return <Image testID="file_preview" source={{ uri: file.uri }} resizeMode="contain" style={size} />;
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_16 },
  title: { ...fonts.style.tds_ui_font_heading_semi, flex: 1 },
  content: { alignItems: 'center', paddingVertical: spaces.tds_global_space_16 },
  // All example pictures have a ratio of 4 to 5.
  example: { width: PICTURE_WIDTH, height: (PICTURE_WIDTH * 5) / 4 },
});
