import { Loader } from '@/design/components/Loader';
import { noEffect, type Story } from '@/design/story';
import { BankInfoViewTemplate } from '@/features/account/refunds/components/viewTemplates';
import { bankInfoMockResponseData } from '../mocks/bankInfo';

const Sample = ({ loading = false }) => (
  <>
    <BankInfoViewTemplate
      customerBank={bankInfoMockResponseData.data.getCustomerBankInfo}
      handleSubmit={noEffect}
      loadData={noEffect}
    />
    {loading && <Loader />}
  </>
);

export const stories: Story[] = [
  { name: 'default', fullScreen: true, render: Sample },
  { name: 'loading', fullScreen: true, render: () => <Sample loading /> },
];
