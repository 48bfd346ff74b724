import { Loader } from '@/design/components/Loader';
import { noEffect, type Story } from '@/design/story';
import { BankInfoEditTemplate } from '@/features/account/refunds/components/editTemplates';
import { dialog } from '@/platform/dialog';
import { bankInfoMockResponseData } from '../mocks/bankInfo';

const Sample = ({ loading = false }) => (
  <>
    <BankInfoEditTemplate
      customerBank={bankInfoMockResponseData.data.getCustomerBankInfo}
      loading={loading}
      handleFormSubmit={(values) => dialog.alert(JSON.stringify(values))}
      loadData={noEffect}
    />
    {loading && <Loader />}
  </>
);

export const stories: Story[] = [
  { name: 'default', fullScreen: true, render: Sample },
  { name: 'loading', fullScreen: true, render: () => <Sample loading /> },
];
