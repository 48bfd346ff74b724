// Unused. Instead, terms and policies open as web pages.
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { HTMLRenderer } from '@/design/components/HTMLRenderer';
import { IconButton } from '@/design/components/IconButton';
import { InputCheckbox } from '@/design/components/InputCheckbox';
import { sharedStyles } from '@/design/sharedStyles';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { PrivacyFooter } from '@/features/privacy/components/PrivacyFooter';
import { ChevronDownSmIcon } from '@/icons';

/**
 * How far from the end, in layout units, the reader may stop and still count as having reached it.
 */
const NEAR_END = 50;

type TermsProps = {
  title: string;
  /** The text as HTML. */
  description: string;
  /**
   * Without it, the modal has no accept button at all.
   */
  onConfirm?: () => void;
};

/**
 * Reports the height of the HTML part alone, without the heading and padding. The content of the
 * scroll view is therefore taller than this value once both are laid out, and
 * `TermsAndConditionsV2` relies on that difference.
 */
function Terms({ title, description, onDrawn }: TermsProps & { onDrawn?: (height: number) => void }) {
  return (
    <View style={styles.terms}>
      <Text role="heading" style={fonts.style.tds_ui_font_heading_h3_semi}>
        {title}
      </Text>
      <View onLayout={({ nativeEvent }) => onDrawn?.(nativeEvent.layout.height)}>
        <HTMLRenderer source={{ html: description }} />
      </View>
    </View>
  );
}

/**
 * Every way of dismissing the sheet is turned off and `onClose` does nothing, so accepting is the
 * only action offered. `visible` is fixed, which means the parent has to unmount the component to
 * close it.
 */
export function TermsAndConditionsModal(props: TermsProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      visible
      onClose={() => {}}
      closeOnDragDown={false}
      closeOnPressMask={false}
      closeOnPressBack={false}
      showDraggableIcon={false}
      contentStyle={styles.sheet}
    >
      <ScrollView>
        <Terms {...props} />
      </ScrollView>
      {props.onConfirm && <PrivacyFooter confirmButtonTitle={t('global.accept')} onDone={props.onConfirm} />}
    </BottomSheet>
  );
}

/**
 * The parent owns the consent; the component reports presses and shows the value it is given.
 */
type Props = TermsProps & { termsConsent: boolean; onTermsConsentPress: () => void };

/**
 * Unlocks the consent checkbox once the reader has reached the end of the terms. Layout and scroll
 * events fill `sizes`, and each render works out from them whether the end is in view. The accept
 * button depends on the consent alone.
 */
export function TermsAndConditionsV2({ termsConsent, onTermsConsentPress, ...terms }: Props) {
  const { t } = useTranslation();
  const scroller = useRef<ScrollView>(null);
  const [sizes, setSizes] = useState({ text: 0, content: 0, viewport: 0, offset: 0 });
  // Stays true once set. Scrolling back up brings the scroll button back but does not lock the
  // checkbox again.
  const [wasRead, setWasRead] = useState(false);
  // Merges into the latest state, because several events can report before the next render and a
  // plain copy of `sizes` would lose some of them.
  const measure = (change: Partial<typeof sizes>) => setSizes((before) => ({ ...before, ...change }));
  // Whether the terms are rendered. An empty scroll view is always at its end, so `isAtEnd` stays false until then.
  const isDrawn = sizes.text > 0 && sizes.content > sizes.text;
  // With a content height of 2000 and a viewport of 600, the end counts as reached from offset
  // 1350, as 1350 + 600 = 1950. Terms that fit the viewport qualify at offset 0, so short texts
  // need no scrolling.
  const isAtEnd = isDrawn && sizes.offset + sizes.viewport >= sizes.content - NEAR_END;
  // Sets state during rendering, which React allows for a component's own state. The `!wasRead`
  // check is what stops it from rendering again without end.
  if (isAtEnd && !wasRead) setWasRead(true);

  return (
    <View style={sharedStyles.flex1}>
      <View style={sharedStyles.flex1}>
        <ScrollView
          ref={scroller}
          persistentScrollbar
          scrollEventThrottle={100}
          onLayout={({ nativeEvent }) => measure({ viewport: nativeEvent.layout.height })}
          onContentSizeChange={(_, content) => measure({ content })}
          onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
        >
          <Terms {...terms} onDrawn={(text) => measure({ text })} />
        </ScrollView>
        {!isAtEnd && (
          <IconButton
            round
            {...spokenName(t('screens.more'))}
            icon={<ChevronDownSmIcon />}
            containerStyle={styles.toEnd}
            onPress={() => scroller.current?.scrollToEnd()}
          />
        )}
      </View>
      <View style={[styles.terms, sharedStyles.dividerTop]}>
        <InputCheckbox
          label={t('privacy.termsAndConditionConsent')}
          selected={termsConsent}
          disabled={!wasRead}
          containerStyle={styles.checkbox}
          onPress={onTermsConsentPress}
        />
        <Button title={t('global.accept')} disabled={!termsConsent} onPress={terms.onConfirm} />
      </View>
    </View>
  );
}

/**
 * `toEnd` floats over the text and is placed against the view around the scroll view, so it does
 * not move with the content.
 */
const styles = StyleSheet.create({
  sheet: { padding: 0 },
  terms: { gap: spaces.tds_global_space_16, padding: spaces.tds_global_space_16 },
  toEnd: { position: 'absolute', right: spaces.tds_global_space_16, bottom: spaces.tds_global_space_16 },
  checkbox: { alignItems: 'center' },
});
