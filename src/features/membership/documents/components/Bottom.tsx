import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pressTarget } from '@/design/accessibility';
import { Button } from '@/design/components/Button';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';

const PURPOSES = {
  save: { id: 'save_button', text: 'TMIDGeneration.button.done' },
  continue: { id: 'continue_button', text: 'TMIDGeneration.button.continue' },
  submit: { id: 'generate_tmid_button', text: 'TMIDGeneration.button.generateMember' },
} as const;

type Props = {
  onGenerateMemberPress: () => void;
  isButtonDisabled: boolean;
  loading: boolean;
  title?: string;
  saveButton?: boolean;
  isContinue?: boolean;
};

/** The bar at the bottom of a documents screen, with the screen's main button. */
export function Bottom({
  onGenerateMemberPress,
  isButtonDisabled,
  loading,
  title,
  saveButton,
  isContinue,
}: Props) {
  const { t } = useTranslation();
  const paddingBottom = useSafeAreaInsets().bottom || spaces.tds_global_space_16;
  const { id, text } = PURPOSES[saveButton ? 'save' : isContinue ? 'continue' : 'submit'];

  return (
    <View style={[styles.bar, { paddingBottom }]}>
      <Button
        {...pressTarget(id)}
        title={title || t(text)}
        disabled={isButtonDisabled}
        loader={loading}
        style={styles.button}
        onPress={() => onGenerateMemberPress()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...sharedStyles.shadowTabBar,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
  button: { height: spaces.tds_global_space_52 },
});
