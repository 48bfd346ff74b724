/*
 * Puts a header above the given content and pads only the bottom edge for the safe area. The
 * remaining props go to `Header` after the defaults, so a caller can override them. Without a
 * `rightIcon`, the right side of the header is disabled by default.
 */
import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '@/design/tokens/colors';
import { Header, type HeaderOptions } from '@/navigation/headers/Header';
import type { AppNavigation } from '@/navigation/types';

type Props = PropsWithChildren<HeaderOptions & { title?: string }>;

/** The layout of all loyalty screens, with a header. */
export function LoyaltyScreen({ title, children, ...header }: Props) {
  const navigation = useNavigation<AppNavigation>();
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <Header
        navigation={navigation}
        options={{ title }}
        headerRightDisabled={!header.rightIcon}
        {...header}
      />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.tds_global_color_white } });
