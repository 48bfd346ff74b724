import { useDispatchWhen } from '@/core/useDispatchWhen';
import type { Story } from '@/design/story';
import { setFeedbackErrorAction, setFeedbackModalVisibleAction } from '../actions';
import { FeedbackModal } from './FeedbackModal';

function Shown({ hasFailed = false }) {
  useDispatchWhen(true, () => setFeedbackErrorAction(hasFailed));
  useDispatchWhen(true, () => setFeedbackModalVisibleAction(true));
  return <FeedbackModal />;
}

export const stories: Story[] = [
  { name: 'Rating', fullScreen: true, render: () => <Shown /> },
  {
    name: 'With a rating chosen',
    fullScreen: true,
    tap: 'feedback_rating_thumb_btn',
    render: () => <Shown />,
  },
  { name: 'Failed', fullScreen: true, render: () => <Shown hasFailed /> },
];
