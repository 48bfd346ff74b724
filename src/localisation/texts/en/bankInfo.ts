import { companyName } from '../operator';

const bankNames = {
  BBL: 'BANGKOK BANK PUBLIC COMPANY LTD.',
  KBANK: 'KASIKORNBANK PUBLIC COMPANY LIMITED',
  KTB: 'KRUNG THAI BANK PUBLIC COMPANY LTD.',
  TTB: 'TMBTHANACHART BANK PUBLIC COMPANY LIMITED',
  SCB: 'SIAM COMMERCIAL BANK PUBLIC COMPANY LTD.',
  UOB: 'UNITED OVERSEAS BANK (THAI) PUBLIC COMPANY LIMITED',
  BAY: 'BANK OF AYUDHYA PUBLIC COMPANY LTD.',
  GSB: 'GOVERNMENT SAVINGS BANK',
};

export const bankInfo = {
  title: {
    overviewTitle: 'Bank Account',
    overviewDescription: 'Add your bank account',
    areYouSureAdd: 'Please confirm the addition of account number {{accountNumber}} to your bank account.',
  },
  label: {
    bankName: 'Bank name',
    accountName: 'Bank account name as per bank records',
    accountNumber: 'Bank account number',
    selectBank: 'Select your bank',
    consent1: `I allow ${companyName.en} to collect, record, process and transfer my bank account information in order to refund goods or services bought through the app or the website.`,
    consent2:
      'I warrant that this bank account is my own and that its details are correct. If not, I take responsibility for any resulting loss.',
  },
  message: {
    loginRequired: 'In order to see your bank account, please login.',
    bankNameRequired: 'Bank name required',
    nameRequired: 'Account Name required',
    accountNumberRequired: 'Account number required',
    enterValidAccount: 'Enter valid account number',
    bankInfoSaved: 'Bank account saved successfully.',
    onlyEnglishAllowed: 'Account name must be in english',
  },
  bankNames,
  bankNameCodes: {
    '002': bankNames.BBL,
    '004': bankNames.KBANK,
    '006': bankNames.KTB,
    '011': bankNames.TTB,
    '014': bankNames.SCB,
    '024': bankNames.UOB,
    '025': bankNames.BAY,
    '030': bankNames.GSB,
  },
};
