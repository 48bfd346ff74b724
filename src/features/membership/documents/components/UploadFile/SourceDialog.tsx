import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { accessibility, pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { SystemModal } from '@/design/components/SystemModal';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import type { PickSource } from '@/platform/pickers/types';

const SOURCES = [
  ['takePhoto', 'take_photo_button', 'TMIDGeneration.uploadFile.takePhoto'],
  ['pickPhoto', 'selete_photo_button', 'TMIDGeneration.uploadFile.selectPhoto'],
  ['pickPdf', 'select_file_button', 'TMIDGeneration.uploadFile.browse'],
] as const;

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Called with the customer's choice, as soon as the system can open the camera or the file picker. */
  onChoose: (source: PickSource) => void;
};

/** Asks whether to take a photo, select a photo or select a PDF file. */
export function SourceDialog({ visible, onClose, onChoose }: Props) {
  const { t } = useTranslation();
  const chosen = useRef<PickSource>(undefined);
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, spaces.tds_global_space_16);

  // On iOS, the picker can only open after this dialog has closed.
  function choose(source: PickSource) {
    onClose();
    if (Platform.OS === 'ios') chosen.current = source;
    else onChoose(source);
  }
  function startChosen() {
    const source = chosen.current;
    chosen.current = undefined;
    if (source) onChoose(source);
  }

  return (
    <SystemModal
      visible={visible}
      onDismiss={startChosen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <View {...accessibility('modal_upload_action')} style={[styles.veil, { paddingBottom }]}>
        <View style={styles.card}>
          {SOURCES.map(([source, id, title]) => (
            <Row key={id} id={id} title={t(title)} onPress={() => choose(source)} />
          ))}
        </View>
        <View style={styles.card}>
          <Row
            id="cancel_modal_upload_button"
            title={t('TMIDGeneration.uploadFile.cancel')}
            onPress={onClose}
          />
        </View>
      </View>
    </SystemModal>
  );
}

const Row = ({ id, title, onPress }: { id: string; title: string; onPress: () => void }) => (
  <Pressable
    role="button"
    {...pressTarget(id)}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && sharedStyles.pressedContainer]}
  >
    <Text style={fonts.style.tds_ui_font_body_semi}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_black_50,
  },
  card: {
    gap: 1,
    overflow: 'hidden',
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.tds_global_color_grey_20,
  },
  row: {
    height: spaces.tds_global_space_56,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.tds_global_color_white,
  },
});
