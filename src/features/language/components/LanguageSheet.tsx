import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { GBottomSheet } from '@/design/components/GBottomSheet';
import { IconButton } from '@/design/components/IconButton';
import { Loader } from '@/design/components/Loader';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { CloseIcon } from '@/icons';

export type SheetProps = { open: boolean; onClose: () => void };

type Props = SheetProps & { title: string; loading: boolean; children: (close: () => void) => ReactNode };

/** The common frame of the language sheet and the language prompt. */
export function LanguageSheet({ open, onClose, title, loading, children }: Props) {
  const { t } = useTranslation();
  const isMigrated = useFeatureToggle(SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED);

  const content = (close: () => void) => (
    <View>
      <Text testID="title" role="heading" style={styles.title}>
        {title}
      </Text>
      <IconButton
        aria-label={t('screens.close')}
        icon={<CloseIcon color={colors.tds_global_color_black} />}
        containerStyle={styles.close}
        onPress={() => close()}
      />
      {children(close)}
      {loading && <Loader />}
    </View>
  );

  return isMigrated ? (
    <GBottomSheet visible={open} onClose={onClose} contentContainerStyle={styles.padded}>
      {content}
    </GBottomSheet>
  ) : (
    <BottomSheet visible={open} onClose={onClose} dragFromTopOnly>
      {content(onClose)}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  padded: { padding: spaces.tds_global_space_16 },
  title: {
    ...fonts.style.tds_ui_font_heading_h3_semi,
    marginHorizontal: spaces.tds_global_space_32,
    textAlign: 'center',
  },
  close: { position: 'absolute', top: spaces.tds_global_space_2, right: 0 },
});
