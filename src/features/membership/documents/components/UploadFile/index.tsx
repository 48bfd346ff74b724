import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { APP_ENABLE_ALCOHOL } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { pointToSettings } from '@/design/pointToSettings';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { InfoSmIcon, TrashIcon } from '@/icons';
import { NO_CAMERA, type Pick as Picked } from '@/platform/pickers/types';
import type { DocumentStatusType } from '../../../types';
import { fileSizeLimit, UploadError } from '../../constants';
import { needsReplacing } from '../../statuses';
import type { FileValue, ShownFile } from '../../useDocumentSlots';
import { DocumentStatus } from '../DocumentStatus';
import { DeleteFilePopup } from '../popups';
import { EmptyBox, ErrorBox, FileBox, UploadingBox } from './boxes';
import { FileSheet } from './FileSheet';
import { SourceDialog } from './SourceDialog';
import { usePickers } from './usePickers';

const SIZE_ERROR = { code: '012', message: UploadError.ERROR_SIZE };

function valueOfPick(pick: NonNullable<Picked>, sizeLimit: number): FileValue {
  if ('error' in pick) return pick;
  return (pick.file.size ?? 0) > sizeLimit ? { error: SIZE_ERROR } : { result: pick.file };
}

type Props = {
  uploadTitle: string;
  exampleImage: ImageSourcePropType;
  file?: ShownFile;
  error?: string;
  /** Whether the file is being uploaded. */
  loading?: boolean;
  status?: DocumentStatusType | null;
  sizeLimit?: number;
  optional?: boolean;
  hideDelete?: boolean;
  disableUpload?: boolean;
  /** Called after the customer has chosen a file. The caller uploads the file. */
  onSelect: (value: FileValue) => void;
  onDelete: () => void;
  /** Downloads the stored file if it is not on the device yet. */
  onDownload: () => void;
  testID?: string;
};

/** The control with which the customer uploads one document. */
export function UploadFile(props: Props) {
  const { uploadTitle, file, error, loading, status, optional = true, sizeLimit = fileSizeLimit } = props;
  const { t } = useTranslation();
  const hasReview = useFeatureToggle(APP_ENABLE_ALCOHOL);
  const [open, setOpen] = useState<'source' | 'sheet' | 'delete'>();
  // Separate from `open`, so that the sheet keeps its content during the closing animation.
  const [isExample, setExample] = useState(false);
  const close = () => setOpen(undefined);

  function showSheet(example: boolean) {
    setExample(example);
    setOpen('sheet');
    if (!example) props.onDownload();
  }

  const pickFrom = usePickers(props.testID, (pick) => {
    if ('error' in pick && pick.error.code === NO_CAMERA)
      pointToSettings('search.barcodeScanner.noPermission');
    else props.onSelect(valueOfPick(pick, sizeLimit));
  });

  function replace() {
    props.onDelete();
    setOpen('source');
  }

  function confirmDelete() {
    close();
    props.onDelete();
  }

  const isRefused = needsReplacing(status);
  const isReviewed = hasReview && isRefused;
  const canDelete = file && (loading || (error ? isReviewed : !props.hideDelete));

  function box() {
    if (loading) return <UploadingBox />;
    if (error) {
      const onPress = isReviewed ? () => showSheet(false) : replace;
      return <ErrorBox error={error} refusedName={isRefused ? file?.name : undefined} onPress={onPress} />;
    }
    if (file) return <FileBox name={file.name} onPress={() => showSheet(false)} />;
    return <EmptyBox disabled={props.disableUpload} onPress={() => setOpen('source')} />;
  }

  return (
    <View testID={props.testID} style={styles.control}>
      {hasReview && status && <DocumentStatus status={status} />}
      <View style={styles.titleRow}>
        <Text numberOfLines={1} style={styles.title}>
          {uploadTitle}{' '}
          {optional && <Text style={styles.optional}>{t('TMIDGeneration.uploadFile.optional')}</Text>}
        </Text>
        <IconButton
          icon={<InfoSmIcon size={16} color={colors.tds_global_color_grey_50} />}
          accessibilityId={loading || error ? 'show_examplle_button' : 'show_example_button'}
          {...spokenName(t('TMIDGeneration.uploadFile.example'))}
          hitSlop={12}
          onPress={() => showSheet(true)}
        />
        {canDelete && (
          <IconButton
            icon={<TrashIcon size={20} />}
            accessibilityId="remove_file_button"
            {...spokenName(t('TMIDGeneration.uploadFile.remove'))}
            hitSlop={12}
            containerStyle={styles.trash}
            onPress={() => setOpen('delete')}
          />
        )}
      </View>
      {box()}
      <SourceDialog visible={open === 'source'} onClose={close} onChoose={pickFrom} />
      <FileSheet
        visible={open === 'sheet'}
        title={uploadTitle}
        example={isExample ? props.exampleImage : undefined}
        file={file}
        onRetry={props.onDownload}
        onClose={close}
      />
      <DeleteFilePopup variant isVisible={open === 'delete'} onClose={close} onConfirm={confirmDelete} />
    </View>
  );
}

const styles = StyleSheet.create({
  control: { gap: spaces.tds_global_space_8 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_6 },
  title: { ...fonts.style.tds_ui_font_body_semi, flexShrink: 1 },
  optional: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  trash: { marginLeft: 'auto' },
});
