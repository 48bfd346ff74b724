import { useState } from 'react';
import { View } from 'react-native';
import { succeeds } from '@/core/outcomes';
import { selectRecord } from '@/core/records';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { Loader } from '@/design/components/Loader';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { appLoadingSelector } from '@/features/app/selectors';
import { getCustomerBankAction, getTokenAction, updateCustomerBankAction } from '../../actions';
import { selectAccountData } from '../../selectors';
import type { CustomerBank } from '../../types';
import { BankInfoEditTemplate } from '../components/editTemplates';
import { BankInfoViewTemplate } from '../components/viewTemplates';
import { useBankLoad } from '../useBankLoad';

export function BankInfo() {
  const { customerBank } = useAppSelector(selectAccountData);
  const hasFailed = useAppSelector(selectRecord('bank account')) === 'failed';
  const loading = useAppSelector(appLoadingSelector);
  const [isEditing, setEditing] = useState(false);
  const loadData = useBankLoad(getCustomerBankAction);
  useDispatchWhen(true, getTokenAction);

  if (!customerBank) return hasFailed ? <LoadFailure onRetry={loadData} /> : <Loader />;

  async function save(account: CustomerBank) {
    if (await succeeds(updateCustomerBankAction(account))) setEditing(false);
  }

  return (
    <View style={sharedStyles.flex1}>
      {isEditing || !customerBank.accountName ? (
        <BankInfoEditTemplate {...{ customerBank, loading, loadData }} handleFormSubmit={save} />
      ) : (
        <BankInfoViewTemplate {...{ customerBank, loadData }} handleSubmit={() => setEditing(true)} />
      )}
      {loading && <Loader />}
    </View>
  );
}
