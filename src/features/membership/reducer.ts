import { createReducer } from '@reduxjs/toolkit';
import { clearAccountDataAction } from '@/core/actions';
import { assign } from '@/core/assign';
import type { Area, ProvinceDistrict } from '@/features/account/types';
import * as actions from './actions';
import { parseBusinessPayload } from './business/steps';
import type { AccountLinkageState, MemberIdState, TovakMembership, UnsentBusiness } from './types';

const noCards: AccountLinkageState = {
  isToastVisible: false,
  isCheckingForExistingCards: true,
  cards: [],
  cardsWithPoints: [],
  isMembershipCardsReady: false,
  isSyncCardTriggerd: false,
  apiTriggeredDttm: '',
};

/**
 * Stores the cards of a reply. Each request returns different fields, so the other fields of earlier replies are kept. The
 * newest reply decides which cards exist and which card is the default.
 */
function holdCards(state: AccountLinkageState, told: readonly TovakMembership[]) {
  const cards = told.map((card) => ({ ...state.cards.find(({ id }) => id === card.id), ...card }));
  state.cards = [...cards.filter((card) => card.isDefault), ...cards.filter((card) => !card.isDefault)];
  state.cardsWithPoints = state.cards.filter((card) => card.total_points !== undefined);
  state.userAlcoholExpiryDate = cards.find((card) => card.isDefault)?.alcoholExpiryDate ?? undefined;
}

export const accountLinkageReducer = createReducer(noCards, (builder) =>
  builder
    .addCase(actions.setMembershipCardsAction, (state, { payload }) => {
      // Sets `isNew` to false if it is missing, because only a sync returns this field.
      holdCards(state, payload?.map((card) => ({ isNew: false, ...card })) ?? []);
      if (state.cards.length === 0) state.isToastVisible = false;
    })
    // Resets the whole state, because the app does not load the next customer's cards while `isSyncCardTriggerd` is true.
    .addCase(clearAccountDataAction, () => noCards)
    .addCase(actions.setAccountLinkageToastVisible, assign('isToastVisible'))
    .addCase(actions.setIsMembershipCardsReadyAction, assign('isMembershipCardsReady'))
    .addCase(actions.setIsCheckingForExistingCardsAction, assign('isCheckingForExistingCards'))
    .addCase(actions.setMembershipCardsWithPointsAction, (state, { payload }) => holdCards(state, payload))
    .addCase(actions.setSyncMemberCardTriggeredAction, assign('isSyncCardTriggerd'))
    .addCase(actions.setApiTriggeredDttmAction, assign('apiTriggeredDttm')),
);

export const businessState = parseBusinessPayload();

export const businessReducer = createReducer(businessState, (builder) =>
  builder
    .addCase(actions.saveBusinessLocalDataAction, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(actions.savedBusinessDataAction, assign('savedData'))
    .addCase(actions.clearBusinessLocalDataAction, () => businessState)
    .addCase(clearAccountDataAction, () => businessState),
);

/**
 * The finished business record that the service has not received yet. It is separate from the record that the customer is
 * editing, because opening the form again empties that record.
 */
const nothingUnsent = { record: null as UnsentBusiness | null };

export const unsentBusinessReducer = createReducer(nothingUnsent, (builder) =>
  builder
    .addCase(actions.setUnsentBusinessAction, assign('record'))
    .addCase(clearAccountDataAction, () => nothingUnsent),
);

const noMemberId: MemberIdState = {
  documents: null,
  isLicenseVerificationPopupChecked: false,
};

export const memberIdReducer = createReducer(noMemberId, (builder) =>
  builder
    .addCase(actions.setDocumentsAction, assign('documents'))
    .addCase(actions.createTMIDAccountInputAction, assign('tmidGenerateInput'))
    .addCase(actions.setUploadingFileAction, assign('uploadingFile'))
    .addCase(actions.setIsLicenseVerificationInfoPopupChecked, assign('isLicenseVerificationPopupChecked'))
    // This action is never dispatched, because the saga for the member id shows errors in a message.
    .addCase(actions.setTMIDGenerateErrorAction, assign('authErrorType'))
    .addCase(clearAccountDataAction, () => noMemberId),
);

// This state never changes, because no code dispatches its actions. Customers enter the address for a member id on the
// account's web pages.
const noAreas = {
  provinceDistrictListData: null as ProvinceDistrict[] | null,
  provinceSubDistrictList: null as Area[] | null,
};

export const memberIdAddressReducer = createReducer(noAreas, (builder) =>
  builder
    .addCase(actions.setProvinceDistrictAction, assign('provinceDistrictListData'))
    .addCase(actions.setSubDistrictListByDistrictIdAction, assign('provinceSubDistrictList')),
);
