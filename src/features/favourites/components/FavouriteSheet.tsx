import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from '@/configuration/constants/layout';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { ScrollSheet } from '@/design/components/ScrollSheet';
import { sharedStyles } from '@/design/sharedStyles';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { CloseIcon } from '@/icons';

type Props = Omit<ComponentProps<typeof ScrollSheet>, 'share' | 'header'> & { title: string };

/** A sheet with a title. It can grow up to the screen's header. */
export function FavouriteSheet({ title, ...sheet }: Props) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();

  const header = (close: () => void) => (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <IconButton
        aria-label={t('screens.close')}
        icon={<CloseIcon />}
        onPress={close}
        containerStyle={styles.close}
      />
    </View>
  );
  return <ScrollSheet {...sheet} share={1 - (top + HEADER_HEIGHT) / height} header={header} />;
}

const styles = StyleSheet.create({
  header: {
    ...sharedStyles.divider,
    paddingHorizontal: spaces.tds_global_space_32,
    paddingBottom: spaces.tds_global_space_16,
  },
  title: { ...fonts.style.tds_ui_font_heading_h3_semi, textAlign: 'center' },
  close: { position: 'absolute', top: spaces.tds_global_space_2, right: 0 },
});
