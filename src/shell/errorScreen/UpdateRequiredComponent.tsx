import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { CentredText } from '@/design/atoms/CentredText';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { styles } from './styles';

const PICTURE = { width: 240, height: 240 };

export function UpdateRequiredComponent({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <ScrollView contentContainerStyle={styles.column}>
        <Image source={imageAssets.isUpdateRequired} contentFit="contain" style={PICTURE} />
        <CentredText role="heading" style={styles.boldTitle}>
          {t('global.message.updateRequired')}
        </CentredText>
        <CentredText style={styles.errorText}>{t('global.message.downloadNewVersion')}</CentredText>
      </ScrollView>
      <Button title={t('global.button.updateApp')} onPress={() => onPress()} style={styles.bottomButton} />
    </>
  );
}
