import type { PropsWithChildren } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { SystemModal } from '@/design/components/SystemModal';
import { ErrorType } from '@/features/app/types';
import { ErrorTemplate, type ErrorTemplateProps } from './ErrorTemplate';
import { SlideUpView } from './SlideUpView';

type Props = ErrorTemplateProps & { useSlideView?: boolean; isSlideViewVisible?: boolean };

/** Shows the error on top of the app without a modal, because iOS would not show a modal while another one is open. */
const OverApp = ({ children }: PropsWithChildren) => (
  <FullWindowOverlay>
    <View style={StyleSheet.absoluteFill}>{children}</View>
  </FullWindowOverlay>
);

export function ErrorModal({ useSlideView: slides = false, isSlideViewVisible = false, ...template }: Props) {
  const content = <ErrorTemplate {...template} />;
  if (slides) return <SlideUpView isVisible={isSlideViewVisible}>{content}</SlideUpView>;
  if (Platform.OS === 'ios' && template.error.errorType === ErrorType.serverError)
    return <OverApp>{content}</OverApp>;
  return <SystemModal animationType="slide">{content}</SystemModal>;
}
