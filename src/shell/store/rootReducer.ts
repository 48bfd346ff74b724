import { combineReducers } from '@reduxjs/toolkit';
import { debugMenuReducer, flagsReducer } from '@/configuration/flags/reducer';
import { accountDataReducer, addressReducer } from '@/features/account/reducer';
import { appReducer } from '@/features/app/reducer';
import { authReducer } from '@/features/auth/reducer';
import { multiStoreReducer } from '@/features/location/reducer';
import { productReducer } from '@/features/product/reducer';
import { privacyReducer } from '@/tracking/privacy/reducer';
import { persisted } from './persisted';

export const rootReducer = combineReducers({
  product: productReducer,
  flags: flagsReducer,
  debugMenu: debugMenuReducer,
  app: persisted('app', appReducer, {
    keep: ['infoNotifications', 'appReviewedDate', 'appMode'],
    twoLevels: true,
  }),
  account: combineReducers({
    data: persisted('account', accountDataReducer, {
      keep: [
        'email',
        'customerId',
        'isOnboarded',
        'isTovakClickUser',
        'tmwData',
        'customer',
        'loggedOutUserId',
      ],
      secure: true,
    }),
    address: persisted('account_addresses', addressReducer, { keep: ['isShownAddressComponent'] }),
  }),
  multiStore: persisted('multiStore', multiStoreReducer, {
    keep: [
      'location',
      'subdistrict',
      'zipCode',
      'stores',
      'regularStores',
      'expressStores',
      'error',
      'checkedList',
      'isLocationAutoSelected',
    ],
  }),
  auth: persisted('auth', authReducer, { keep: ['session'], secure: true }),
  privacy: persisted('privacy', privacyReducer, { keep: ['showCookiesBanner', 'updatedDate'] }),
});

export type RootState = ReturnType<typeof rootReducer>;
