import { Modal as SystemModal } from 'react-native';
import { ErrorTemplate, type ErrorTemplateProps } from './ErrorTemplate';
import { SlideUpView } from './SlideUpView';

type Props = ErrorTemplateProps & { useSlideView?: boolean; isSlideViewVisible?: boolean };

export function ErrorModal({ useSlideView: slides = false, isSlideViewVisible = false, ...template }: Props) {
  const content = <ErrorTemplate {...template} />;
  return slides ? (
    <SlideUpView isVisible={isSlideViewVisible}>{content}</SlideUpView>
  ) : (
    <SystemModal animationType="slide">{content}</SystemModal>
  );
}
