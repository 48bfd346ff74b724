// Unused. Instead, the consent service shows its own dialog, in `platform/consent`.
import { Image, type ModalProps, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { SystemModal } from '@/design/components/SystemModal';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

/**
 * A button needs both its title and its handler. If either is missing, that button is not drawn.
 */
type PromptProps = {
  title: string;
  description: string;
  confirmButtonTitle?: string;
  onConfirm?: () => void;
  cancelButtonTitle?: string;
  onCancel?: () => void;
};

/**
 * Holds the content that the modal and the page share, so a change here affects both. It sets no
 * height and does not scroll; that is left to the component around it.
 */
function Prompt({
  title,
  description,
  confirmButtonTitle,
  onConfirm,
  cancelButtonTitle,
  onCancel,
}: PromptProps) {
  return (
    <View style={styles.prompt}>
      <Text role="heading" style={fonts.style.tds_ui_font_heading_h2_bold}>
        {title}
      </Text>
      <Text style={fonts.style.tds_ui_font_body_regular}>{description}</Text>
      {confirmButtonTitle && onConfirm ? (
        <Button small title={confirmButtonTitle} onPress={onConfirm} />
      ) : null}
      {cancelButtonTitle && onCancel ? (
        <Button small outline title={cancelButtonTitle} onPress={onCancel} />
      ) : null}
    </View>
  );
}

/**
 * Shows the prompt as a card at the bottom of the screen. The prompt's own props are taken out so
 * that `SystemModal` receives just the modal ones. `Prompt` gets the full set and reads only what
 * it knows. As `modal` is spread after `transparent`, a caller can override that setting.
 */
export function PrivacyModal(props: PromptProps & ModalProps) {
  const { title, description, confirmButtonTitle, onConfirm, cancelButtonTitle, onCancel, ...modal } = props;
  return (
    <SystemModal transparent {...modal}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Prompt {...props} />
        </View>
      </View>
    </SystemModal>
  );
}

/**
 * Shows the same prompt below a picture. The scroll view keeps the buttons reachable when the text
 * is longer than the screen.
 */
export function PrivacyPage(props: PromptProps) {
  return (
    <ScrollView>
      <Image source={imageAssets.privacyPage} style={styles.picture} />
      <Prompt {...props} />
    </ScrollView>
  );
}

/**
 * `flex: 1` makes the backdrop fill the modal, and `flex-end` pushes the card down to its lower
 * edge.
 */
const styles = StyleSheet.create({
  prompt: { gap: spaces.tds_global_space_16, padding: spaces.tds_global_space_24 },
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.withOpacity(colors.tds_global_color_black, 0.2),
  },
  card: { borderRadius: radius.tds_global_radius_16, backgroundColor: colors.tds_global_color_white },
  picture: { width: '100%', height: 264 },
});
