import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet } from 'react-native';
import { getCurrencySymbol } from '@/core/money';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Bullet } from '@/design/components/Bullet';
import { imageAssets } from '@/design/images/imageAssets';
import { spaces } from '@/design/tokens/spaces';
import { texts } from '../textStyles';

/** Shows the minimum order value. A press opens a sheet with the conditions for an order. */
export function MinimumOrder({ minimumSpend, priceUnit }: { minimumSpend: string; priceUnit: string }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable role="button" onPress={() => setOpen(true)} style={styles.line}>
        <CentredText style={texts.note}>
          {t('basket.message.minimumSpend', { minimumSpend, priceUnit: getCurrencySymbol(priceUnit) })}
          <Text style={texts.red}>{`\u00a0${t('privacy.readMore')}\u00a0`}</Text>
          <Text style={[texts.smallSemi, texts.red]}>{'>'}</Text>
        </CentredText>
      </Pressable>
      <BottomSheet visible={isOpen} onDismiss={() => setOpen(false)} contentStyle={styles.sheet}>
        <Image source={imageAssets.emptyBasket} resizeMode="contain" style={styles.picture} />
        <CentredText role="heading" style={texts.title}>
          {t('basket.orderConditionsModal.modalTitle')}
        </CentredText>
        <Bullet>
          {t('basket.orderConditionsModal.conditionPoint1', { minimumSpend }).replace(' ฿', '\u00a0฿')}
        </Bullet>
        <Bullet>{t('basket.orderConditionsModal.conditionPoint2')}</Bullet>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: spaces.tds_global_space_16, paddingBottom: spaces.tds_global_space_12 },
  sheet: { gap: spaces.tds_global_space_12, paddingBottom: spaces.tds_global_space_32 },
  picture: { width: 120, height: 120, alignSelf: 'center' },
});
