import { type ModalProps, Pressable, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { SystemModal } from '@/design/components/SystemModal';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ConfirmationIcon } from '@/icons';

type Props = ModalProps & { title: string; description: string; onPress: () => void };

/** A press anywhere closes the modal. */
export function ThankYouModal({ title, description, onPress, ...modal }: Props) {
  return (
    <SystemModal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onPress}
      {...modal}
    >
      <Pressable onPress={onPress} style={styles.backdrop}>
        <SafeAreaView edges={['bottom']} style={styles.card}>
          <ConfirmationIcon />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <CentredText style={styles.description}>{description}</CentredText>
        </SafeAreaView>
      </Pressable>
    </SystemModal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: colors.withOpacity(colors.tds_global_color_black, 0.2),
  },
  card: {
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_32,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  title: { ...fonts.style.tds_ui_font_heading_h2_bold, textAlign: 'center' },
  description: {
    ...fonts.style.tds_ui_font_body_regular,
    color: colors.tds_global_color_grey_50,
  },
});
