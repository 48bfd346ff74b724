import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { WARNING_MODAL_ICON_SIZE } from '@/configuration/constants/layout';
import { BANK_DELETE_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { Modal } from '@/design/components/Modal';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { InfoSmIconV2, PenIcon } from '@/icons';
import type { CustomerBank } from '../../types';
import { shownBankName } from '../banks';

type Props = {
  customerBank: CustomerBank;
  /** Called when the customer wants to edit the account. */
  handleSubmit: () => void;
};

function AccountRows({ customerBank }: Pick<Props, 'customerBank'>) {
  const { t } = useTranslation();
  return (
    <View>
      {(['bankName', 'accountName', 'accountNumber'] as const).map((field) => (
        <View key={field} style={styles.row}>
          <Text style={styles.caption}>{t(`bankInfo.label.${field}`)}</Text>
          <Text style={fonts.style.tds_ui_font_body_regular}>
            {field === 'bankName' ? shownBankName(t, customerBank.bankName) : customerBank[field]}
          </Text>
        </View>
      ))}
    </View>
  );
}

export function BankInfoViewTemplate({
  customerBank,
  handleSubmit,
  loadData,
}: Props & { loadData: () => void }) {
  const { t } = useTranslation();
  return (
    <ScrollView
      contentContainerStyle={styles.page}
      refreshControl={<RefreshControl refreshing={false} onRefresh={loadData} />}
    >
      <Text role="heading" style={fonts.style.tds_ui_font_heading_h3_semi}>
        {t('bankInfo.title.overviewTitle')}
      </Text>
      <AccountRows customerBank={customerBank} />
      <Button
        outline
        iconLeft
        icon={<PenIcon size={24} color={colors.tds_global_color_red} />}
        title={t('account.label.editDetails')}
        onPress={handleSubmit}
      />
    </ScrollView>
  );
}

export function BankInfoViewTemplateV2(props: Props & { handleDeleteBankInfo: () => void }) {
  const { t } = useTranslation();
  const canDelete = useFeatureToggle(BANK_DELETE_ENABLED);
  const [isAsking, setAsking] = useState(false);

  function confirmDelete() {
    setAsking(false);
    props.handleDeleteBankInfo();
  }

  return (
    <View>
      <AccountRows customerBank={props.customerBank} />
      <View style={styles.buttons}>
        <Button
          outline
          dark
          title={t('account.label.editDetails')}
          style={styles.button}
          onPress={props.handleSubmit}
        />
        {canDelete && (
          <Button
            outline
            dark
            title={t('account.label.delete')}
            style={styles.button}
            onPress={() => setAsking(true)}
          />
        )}
      </View>
      <Modal
        visible={isAsking}
        icon={<InfoSmIconV2 size={WARNING_MODAL_ICON_SIZE} color={colors.tds_global_color_black} />}
        title={t('account.delete.title')}
        description={t('account.delete.description')}
        columnReverse
        buttonSmall={false}
        confirmButtonTitle={t('account.label.delete')}
        cancelButtonTitle={t('account.delete.keep')}
        onConfirm={confirmDelete}
        onCancel={() => setAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: spaces.tds_global_space_16, padding: spaces.tds_global_space_16 },
  row: { ...sharedStyles.divider, paddingVertical: spaces.tds_global_space_12 },
  caption: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
  buttons: { flexDirection: 'row', gap: spaces.tds_global_space_12, marginTop: spaces.tds_global_space_16 },
  button: { flex: 1, borderColor: colors.tds_global_color_black },
});
