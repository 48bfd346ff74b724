/*
 * Maps a refund status to a tag: the comparison with REFUNDED picks both the tag's type and its
 * translated label, so the two can't disagree.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { TagStatus, TagStatusType } from '@/design/components/TagStatus';
import { spaces } from '@/design/tokens/spaces';
import { BasketSections } from '@/features/orders/constants';
import { texts } from './textStyles';

/** Shows whether a refund is completed. All other statuses are shown as "in progress". */
export function RefundTag({ status }: { status?: string }) {
  const { t } = useTranslation();
  // A missing status isn't equal to REFUNDED either, so a refund whose status is undefined gets
  // the "in progress" tag.
  const isCompleted = status === BasketSections.REFUNDED;
  return (
    <TagStatus
      accessibilityId="refund"
      type={isCompleted ? TagStatusType.COMPLETED : TagStatusType.INPROGRESS}
      label={t(isCompleted ? 'refundStatus.label.refundCompleted' : 'refundStatus.label.refundInProgress')}
      textStyle={texts.bold}
      containerStyle={styles.tag}
    />
  );
}

const styles = StyleSheet.create({ tag: { marginTop: spaces.tds_global_space_4 } });
