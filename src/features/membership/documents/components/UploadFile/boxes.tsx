import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { ownValue } from '@/core/ownValue';
import { accessibility, optionalAccessibility, pressTarget } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { SpinnigCircle } from '@/design/components/SpinnigCircle';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { EyeOutlinedSmIcon, PlusIcon, TermsIcon, WarningIcon } from '@/icons';
import { MissingFile, UploadError } from '../../constants';

const ICON_SIZE = 18;
const RED = colors.tds_global_color_red;

const ERROR_TEXTS = {
  [UploadError.ERROR_SIZE]: 'TMIDGeneration.uploadFile.errorSize',
  [UploadError.ERROR_TYPE]: 'TMIDGeneration.uploadFile.errorType',
  [UploadError.ERROR_OTHER]: 'TMIDGeneration.uploadFile.uploadErrorMessage',
  [MissingFile.ID_DOCUMENT]: 'screens.missingFile.ID_DOCUMENT',
  [MissingFile.COMPANY_AFFI]: 'screens.missingFile.COMPANY_AFFI',
  [MissingFile.ALCOHOL_LICENSE]: 'screens.missingFile.ALCOHOL_LICENSE',
} as const;

type LineProps = { icon: ReactNode; text?: string; id?: string; color?: string };

const Line = ({ icon, text, id, color }: LineProps) => (
  <View style={styles.line}>
    {icon}
    <Text {...optionalAccessibility(id)} numberOfLines={2} style={[styles.lineText, !!color && { color }]}>
      {text}
    </Text>
  </View>
);

const documentIcon = <TermsIcon size={ICON_SIZE} />;

function Action({ name }: { name: 'upload' | 'reupload' | 'view' }) {
  const { t } = useTranslation();
  const Icon = name === 'view' ? EyeOutlinedSmIcon : PlusIcon;
  return (
    <Line
      icon={<Icon size={ICON_SIZE} color={RED} />}
      text={t(`TMIDGeneration.uploadFile.${name}`)}
      color={RED}
    />
  );
}

export function EmptyBox({ disabled, onPress }: { disabled?: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      {...pressTarget('upload_button')}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, disabled && styles.disabled]}
    >
      <Line icon={documentIcon} text={t('TMIDGeneration.uploadFile.uploadFileType')} />
      <CentredText style={styles.note}>{t('TMIDGeneration.uploadFile.uploadMax')}</CentredText>
      <Action name="upload" />
    </Pressable>
  );
}

export function UploadingBox() {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Line icon={documentIcon} text={t('TMIDGeneration.uploadFile.loading')} />
      <SpinnigCircle />
    </View>
  );
}

export const FileBox = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable
    role="button"
    {...pressTarget('show_example_button')}
    onPress={onPress}
    style={[styles.box, styles.filled]}
  >
    <Line icon={documentIcon} text={name} id="filename_text" />
    <Action name="view" />
  </Pressable>
);

type ErrorProps = {
  error: string;
  /** The name of a document that the reviewer has rejected. Undefined if the upload failed. */
  refusedName?: string;
  onPress: () => void;
};

export function ErrorBox({ error, refusedName, onPress }: ErrorProps) {
  const { t } = useTranslation();
  const known = ownValue(ERROR_TEXTS, error);
  return (
    <Pressable
      role="button"
      {...pressTarget('reupload_button')}
      onPress={onPress}
      style={[styles.box, styles.faulty]}
    >
      <Line
        id="upload_error_text"
        icon={<WarningIcon size={ICON_SIZE} color={colors.tds_global_background_red_error} />}
        text={refusedName ?? t('TMIDGeneration.uploadFile.uploadError')}
      />
      <CentredText
        {...accessibility('upload_error_message')}
        role="alert"
        style={[styles.note, styles.error]}
      >
        {known ? t(known) : error}
      </CentredText>
      <Action name={refusedName ? 'view' : 'reupload'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: spaces.tds_global_space_100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_6,
    padding: spaces.tds_global_space_12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.tds_global_radius_8,
    borderColor: colors.tds_global_color_grey_30,
  },
  disabled: { opacity: 0.5 },
  filled: { borderWidth: 0, backgroundColor: colors.tds_global_color_grey_10 },
  faulty: { borderColor: colors.tds_global_background_red_error },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_6 },
  lineText: { ...fonts.style.tds_ui_font_medium_semi, flexShrink: 1, color: colors.tds_global_color_black },
  note: {
    ...fonts.style.tds_ui_font_footnote_regular,
    color: colors.tds_global_color_grey_50,
  },
  error: { color: colors.tds_global_background_red_error },
});
