import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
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
  const dispatch = useDispatch();
  const customerBank = useAppSelector((state) => selectAccountData(state).customerBank);
  const loading = useAppSelector(appLoadingSelector);
  const [isEditing, setEditing] = useState(false);
  const { hasFailed, loadData } = useBankLoad(getCustomerBankAction);
  useDispatchWhen(true, getTokenAction);

  if (!customerBank) return hasFailed && !loading ? <LoadFailure onRetry={loadData} /> : <Loader />;

  const save = (account: CustomerBank) =>
    dispatch(updateCustomerBankAction({ ...account, onSaved: () => setEditing(false) }));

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
