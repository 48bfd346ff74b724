/*
 * Shows a full-screen modal with the steps from `LoyaltyQorPointContent`, each with a picture, a
 * text and an example image if there is one for the language. The parent owns the visibility: the
 * close icon, the bottom button and the system's close request all call `onClose`. The pictures
 * are requested when the component mounts, which can be before the modal opens. The support link
 * tracks the tap and dispatches an action, and leaves the modal open.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { buildStrapiCDNURL } from '@/core/urls';
import { spokenName } from '@/design/accessibility';
import { Image } from '@/design/atoms/Image';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { SystemModal } from '@/design/components/SystemModal';
import { FlashMessageHost } from '@/design/flashMessage/FlashMessageHost';
import { overlayFlashMessageRef } from '@/design/flashMessage/showFlashMessage';
import { prefetch } from '@/design/images/prefetch';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { openSupportPhoneAction } from '@/features/app/actions';
import type { SheetProps } from '@/features/basket/components/sheets/InfoSheet';
import { texts } from '@/features/basket/components/textStyles';
import { CloseIcon } from '@/icons';
import { LoyaltyQorPointContent, TUTORIAL_HEADER_HEIGHT } from '../../constants';
import { Events, trackBasketClick } from '../events';
import { useIsThai } from '../hooks/useShopper';

/**
 * Side length of the square step picture. The connector derives its ends from it, so the line
 * keeps running from the middle of one picture to the middle of the next if this changes.
 */
const STEP_PICTURE = 80;
/**
 * The part of the window width that an example image cannot use: the step picture beside it, the
 * gap and the page padding have to fit in. A window 390 wide leaves 210 for the image. Adjust it
 * together with those sizes.
 */
const BESIDE_EXAMPLE = 180;
/**
 * Width divided by height, assumed until the image has loaded. An image 210 wide is first given a
 * height of 105.
 */
const USUAL_RATIO = 2;

/**
 * A missing image becomes an empty list, which `flat` removes, so no address is built from
 * undefined. A step with a header and only an English image gives two names. The examples of both
 * languages are fetched, whichever one is in use.
 */
function preloadPictures() {
  const names = LoyaltyQorPointContent.flatMap((step) =>
    [step.header_img, step.image_en ?? [], step.image_th ?? []].flat(),
  );
  // `void` marks the result as deliberately not awaited: the tutorial opens without waiting for
  // the pictures.
  for (const name of names) void prefetch(buildStrapiCDNURL(name));
}

/** Explains where customers get e-codes, and how they use them. */
export function LoyaltyQorPointTutorial({ visible, onClose }: SheetProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { top, bottom } = useSafeAreaInsets();
  // The empty dependency list ties the download to mounting and not to `visible`, so opening the
  // modal again does not repeat it.
  useEffect(preloadPictures, []);

  function callSupport() {
    trackBasketClick(Events.QORPOINT_TUTORIAL_CALL_SUPPORT);
    dispatch(openSupportPhoneAction());
  }

  // The system bars are translucent and the page reaches under them, so the safe area insets are
  // added as padding. A native modal covers the rest of the app, including messages shown there,
  // which is why it contains a `FlashMessageHost` of its own. That host exists only while the
  // modal is visible, so `overlayFlashMessageRef` has no host to point to at other times.
  return (
    <SystemModal
      visible={visible}
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <View testID="code_tutorial" style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={[styles.header, sharedStyles.divider]}>
          <Text role="heading" style={sharedStyles.headerTitleStyle}>
            {t('loyalty.qorPointPromotions.title')}
          </Text>
          <IconButton
            {...spokenName(t('screens.close'))}
            icon={<CloseIcon size={24} />}
            containerStyle={styles.close}
            onPress={onClose}
          />
        </View>
        <ScrollView contentContainerStyle={styles.padded}>
          <Text style={[texts.title, styles.question]}>{t('loyalty.qorPointPromotions.tutorial.title')}</Text>
          {LoyaltyQorPointContent.map((item, position, all) => (
            <TutorialCard key={item.title} item={item} hideLine={position === all.length - 1} />
          ))}
          <Text style={[texts.medium, texts.centred]}>{t('loyalty.qorPointPromotions.tutorial.noCode')}</Text>
          <Text role="link" style={[texts.mediumSemi, texts.red, texts.centred]} onPress={callSupport}>
            {t('loyalty.qorPointPromotions.tutorial.askForHelp')}
          </Text>
        </ScrollView>
        <View style={[styles.padded, sharedStyles.dividerTop]}>
          <Button title={t('loyalty.qorPointPromotions.tutorial.gotit')} onPress={onClose} />
        </View>
      </View>
      {visible && <FlashMessageHost ref={overlayFlashMessageRef} />}
    </SystemModal>
  );
}

/**
 * Draws one step. The connector comes before the picture in the tree, so the picture covers it
 * where they overlap. The last step hides it, as there is no next picture to lead to.
 */
function TutorialCard({
  item,
  hideLine,
}: {
  item: (typeof LoyaltyQorPointContent)[number];
  hideLine: boolean;
}) {
  const { t } = useTranslation();
  // There is no fallback to the other language: if the image for the current one is missing, the
  // step shows only its text.
  const example = useIsThai() ? item.image_th : item.image_en;
  // Recomputed when the window size changes, for instance on rotation, and the height follows
  // through the ratio.
  const width = useWindowDimensions().width - BESIDE_EXAMPLE;
  // Each card keeps its own ratio, since the examples can differ in shape.
  const [ratio, setRatio] = useState(USUAL_RATIO);
  // Once the example has loaded, its real ratio replaces the assumed one: a source of 800 by 200
  // gives 4, so at a width of 210 the height becomes 52.5. If the source reports 0 by 0, the
  // division gives `NaN`, which is falsy, and the usual ratio is kept.
  return (
    <View style={styles.step}>
      {!hideLine && <View style={styles.connector} />}
      <Image
        source={{ uri: buildStrapiCDNURL(item.header_img) }}
        contentFit="contain"
        style={styles.stepPicture}
      />
      <View style={styles.words}>
        <Text style={texts.medium}>{t(`loyalty.qorPointPromotions.tutorial.${item.title}`)}</Text>
        {!!example && (
          <Image
            source={{ uri: buildStrapiCDNURL(example) }}
            contentFit="contain"
            style={{ width, height: width / ratio }}
            onLoad={({ source }) => setRatio(source.width / source.height || USUAL_RATIO)}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The connector is centred on the picture: 36 plus half of its width of 8 is 40, half of
 * `STEP_PICTURE`. It starts 40 below the top of its step and, through the negative `bottom`, ends
 * 40 inside the next one. Change the 36 if the size of the picture changes.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.tds_global_color_white },
  header: { height: TUTORIAL_HEADER_HEIGHT, justifyContent: 'center' },
  close: { position: 'absolute', right: spaces.tds_global_space_16 },
  padded: { padding: spaces.tds_global_space_16 },
  question: { marginBottom: spaces.tds_global_space_16 },
  step: { flexDirection: 'row', gap: spaces.tds_global_space_16, paddingBottom: spaces.tds_global_space_24 },
  stepPicture: { width: STEP_PICTURE, height: STEP_PICTURE },
  connector: {
    position: 'absolute',
    left: 36,
    top: STEP_PICTURE / 2,
    bottom: -STEP_PICTURE / 2,
    width: 8,
    backgroundColor: colors.tds_global_color_yellow_5,
  },
  words: { flex: 1, gap: spaces.tds_global_space_12, justifyContent: 'center' },
});
