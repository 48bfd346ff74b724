import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { SCREEN_HEIGHT, SCREEN_WIDTH, WARNING_MODAL_ICON_SIZE } from '@/configuration/constants/layout';
import { CentredText } from '@/design/atoms/CentredText';
import { Button } from '@/design/components/Button';
import { Modal } from '@/design/components/Modal';
import { FlashMessageHost } from '@/design/flashMessage/FlashMessageHost';
import { overlayFlashMessageRef } from '@/design/flashMessage/showFlashMessage';
import { getImageSize } from '@/design/images/getImageSize';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { type AppError, ErrorType } from '@/features/app/types';
import { WarningIcon } from '@/icons/table/status';
import { device } from '@/platform/device';
import { styles } from './styles';
import { UpdateRequiredComponent } from './UpdateRequiredComponent';

export type ErrorTemplateProps = {
  error: AppError;
  isExitModalVisible: boolean;
  onCloseExitModal?: () => void;
  onPressErrorButtonTitle: () => void;
};

export function ErrorTemplate({
  error,
  isExitModalVisible,
  onCloseExitModal,
  onPressErrorButtonTitle,
}: ErrorTemplateProps) {
  // This screen is outside the app's safe-area provider and covers the app's flash messages. So it renders its own provider and
  // its own flash messages.
  return (
    <SafeAreaProvider>
      {/* With `tabIndex`, the browser focuses this view, and not a button, when the dialog opens. */}
      <SafeAreaView tabIndex={-1} style={styles.screen}>
        {error.errorType === ErrorType.updateRequired ? (
          <UpdateRequiredComponent onPress={onPressErrorButtonTitle} />
        ) : (
          <Explanation error={error} onPress={onPressErrorButtonTitle} />
        )}
      </SafeAreaView>
      <FlashMessageHost ref={overlayFlashMessageRef} />
      <QuitPrompt visible={isExitModalVisible} onClose={onCloseExitModal} />
    </SafeAreaProvider>
  );
}

function Explanation({ error, onPress }: { error: AppError; onPress: () => void }) {
  const { errorType, title, message, buttonTitle, additionalBlock } = error;
  const isMaintenance = errorType === ErrorType.maintenance;
  const isBlockFirst = errorType === ErrorType.verifyOTPLoginWithPhoneError;
  const side = getImageSize();

  return (
    <ScrollView contentContainerStyle={styles.column}>
      {errorType ? (
        <Image
          source={isMaintenance ? imageAssets.maintenance : imageAssets.favouriteListDeleteError}
          contentFit="contain"
          style={{ width: side, height: side, marginTop: SCREEN_WIDTH > 390 && SCREEN_HEIGHT > 800 ? 0 : 5 }}
        />
      ) : null}
      {title ? (
        <CentredText role="heading" style={errorType ? styles.errorTitle : styles.plainTitle}>
          {title}
        </CentredText>
      ) : null}
      <CentredText style={errorType && !isMaintenance ? styles.errorText : styles.plainText}>
        {message}
      </CentredText>
      {isBlockFirst ? additionalBlock : null}
      {buttonTitle ? (
        <Button
          title={buttonTitle}
          onPress={() => onPress()}
          style={[styles.button, errorType && styles.rounded]}
        />
      ) : null}
      {isBlockFirst ? null : additionalBlock}
    </ScrollView>
  );
}

function QuitPrompt({ visible, onClose }: { visible: boolean; onClose?: () => void }) {
  const { t } = useTranslation();

  // Closes the app. On iOS, an app can't close itself, so only the prompt closes.
  function quit() {
    device.exitApp();
    onClose?.();
  }

  return (
    <Modal
      visible={visible}
      icon={<WarningIcon size={WARNING_MODAL_ICON_SIZE} color={colors.tds_global_color_black} />}
      title={t('maintenance.label.quitApp')}
      description={t('maintenance.message.quitApp')}
      confirmButtonTitle={t('maintenance.button.quitApp')}
      onConfirm={quit}
    />
  );
}
