import type { PropsWithChildren, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { TextKey } from '@/localisation/translator';
import { Text } from '../atoms/Text';
import { Button } from '../components/Button';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';
import { Notice } from './Notice';

type Retry = { onRetry: () => void };

type ScreenStateProps = Retry & {
  /** Whether there is no content to show. If there is content, it stays visible during a reload and after a failure. */
  isEmpty: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  /** Shown while loading. Default: a spinner. */
  skeleton?: ReactNode;
  empty?: ReactNode;
};

/** Shows one of four states of a screen that loads data: loading, failed, empty, or the content. */
export function ScreenState(props: PropsWithChildren<ScreenStateProps>) {
  if (!props.isEmpty) return props.children;
  if (props.isLoading) return props.skeleton ?? <Spinner testID="screen_loading" fills />;
  if (props.hasFailed) return <LoadFailure onRetry={props.onRetry} />;
  return props.empty;
}

export function LoadFailure({ onRetry }: Retry) {
  const { t } = useTranslation();
  return (
    <Notice
      testID="load_failure"
      image="somethingWrong"
      title={t('global.message.wasProblem')}
      text={t('screens.failed')}
    >
      <Button title={t('screens.retry')} onPress={() => onRetry()} />
    </Notice>
  );
}

/** The end of a list that loads page by page. It shows that the next page is loading or has failed. */
export function ListFooter({
  isLoading,
  hasFailed,
  failure = 'screens.moreFailed',
  onRetry,
}: Retry & { isLoading: boolean; hasFailed: boolean; failure?: TextKey }) {
  const { t } = useTranslation();
  if (isLoading) return <Spinner testID="list_footer_loading" />;
  if (!hasFailed) return null;
  return (
    <View testID="list_footer_failed" style={styles.footer}>
      <Text style={styles.text}>{t(failure)}</Text>
      <Button small outline title={t('screens.retry')} onPress={() => onRetry()} style={styles.retry} />
    </View>
  );
}

function Spinner({ testID, fills }: { testID: string; fills?: boolean }) {
  return (
    <View testID={testID} style={[styles.footer, fills && styles.fills]}>
      <ActivityIndicator size={fills ? 'large' : 'small'} color={colors.tds_global_color_grey_50} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: spaces.tds_global_space_8, padding: spaces.tds_global_space_16 },
  fills: { flexGrow: 1, justifyContent: 'center' },
  text: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  retry: { minWidth: 140 },
});
