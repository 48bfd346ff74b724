import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Bullet } from '@/design/components/Bullet';
import { spaces } from '@/design/tokens/spaces';
import { InfoSheet, type SheetProps } from '@/features/basket/components/sheets/InfoSheet';

/** Renders one bullet for each line, even if the line is empty. */
export const TermLines = ({ terms }: { terms: string }) => (
  <View style={styles.lines}>
    {terms.split('\n').map((line, position) => (
      <Bullet key={position}>{line}</Bullet>
    ))}
  </View>
);

export function PromotionTermModal({ terms, ...sheet }: SheetProps & { terms: string }) {
  const { t } = useTranslation();
  return (
    <InfoSheet {...sheet} title={t('loyalty.megaLanding.banner.termsTitle')}>
      <TermLines terms={terms} />
    </InfoSheet>
  );
}

const styles = StyleSheet.create({ lines: { gap: spaces.tds_global_space_8 } });
