import { createAction } from '@reduxjs/toolkit';
import type { Area, ProvinceDistrict } from '@/features/account/types';
import type {
  Business,
  DocumentRecordUpdate,
  MemberIdInput,
  StoredDocument,
  TovakMembership,
  UnsentBusiness,
  UploadingFile,
  UserDocument,
} from './types';

export const checkForExistingTovakIdAction = createAction('CHECK_FOR_EXISTING_TOVAK_ID');
export const setAccountLinkageToastVisible = createAction<boolean>('SET_ACCOUNT_LINKAGE_TOAST_VISIBLE');
export const setIsMembershipCardsReadyAction = createAction<boolean>('SET_IS_MEMBERSHIP_CARDS_READY');
export const setIsCheckingForExistingCardsAction = createAction<boolean>(
  'SET_IS_CHECKING_FOR_EXISTING_CARDS',
);
export const setMembershipCardsAction = createAction<TovakMembership[] | null | undefined>(
  'SET_MEMBERSHIP_CARDS',
);
export const setMembershipCardsWithPointsAction = createAction<TovakMembership[]>(
  'SET_MEMBERSHIP_CARDS_WITH_POINTS',
);
export const linkMemberCardAction = createAction<{ id: string }>('LINK_MEMBER_CARD');
export const syncMembershipCardsAction = createAction('SYNC_MEMBERSHIP_CARDS');
export const setSyncMemberCardTriggeredAction = createAction<boolean>('SET_SYNC_MEMBER_CARD_TRIGGERED');
export const setApiTriggeredDttmAction = createAction(
  'SET_API_TRIGGERED_DTTM_ACTION',
  (moment: Date | string) => ({ payload: typeof moment === 'string' ? moment : moment.toISOString() }),
);

export const getUserBusinessDataAction = createAction('GET_USER_BUSINESS_DATA');
export const saveBusinessLocalDataAction = createAction<Partial<Business>>('SAVE_BUSINESS_LOCAL_DATA');
export const saveBusinessDataAction = createAction('SAVE_BUSINESS_DATA');
export const savedBusinessDataAction = createAction<boolean>('SAVED_BUSINESS_DATA');
export const clearBusinessLocalDataAction = createAction('CLEAR_BUSINESS_LOCAL_DATA');
/** Stores a finished business record until the service has answered. Null removes the record. */
export const setUnsentBusinessAction = createAction<UnsentBusiness | null>('SET_UNSENT_BUSINESS');

export const createTMIDAccountInputAction = createAction<MemberIdInput>('CREATE_GENERATE_TMID_INPUT');
export const setUploadingFileAction = createAction<UploadingFile | undefined>('UPLOADING_FILE');
export const setIsLicenseVerificationInfoPopupChecked = createAction<boolean | undefined>(
  'SET_IS_LICENSE_VERIFICATION_INFO_POPUP_CHECKED',
);
/** Uploads a file. The result is an `UploadResult`. */
export const setUploadFileAction = createAction<{
  file?: { name: string; uri: string; type: string };
  type: UploadingFile;
}>('SET_UPLOAD_FILE');
export const deleteFileAction = createAction<StoredDocument>('DELETE_FILE');
export const deleteFileActionV2 = createAction<StoredDocument>('DELETE_FILE_V2');

/**
 * Downloads a file. `key` must be URI-encoded, and the result is the file's path. The file stays in the cache until
 * `removeDownloadedFilesAction` or the logout.
 */
export const getFileAction = createAction<{ key: string }>('GET_FILE');
export const removeDownloadedFilesAction = createAction('REMOVE_DOWNLOADED_FILES');
export const getFileListAction = createAction('GET_FILE_LIST');
/** Stores the list of the customer's documents. Null removes the list and cancels a request that is still loading the list. */
export const setDocumentsAction = createAction<UserDocument[] | null>('SET_DOCUMENTS');
export const updateUserDocumentActionV2 = createAction<DocumentRecordUpdate>('UPDATE_USER_DOCUMENT_V2');
export const setTMIDGenerateErrorAction = createAction<string>('SET_TMID_GENERATE_ERROR');
export const setProvinceDistrictAction = createAction<ProvinceDistrict[]>('SET_PROVINCE_DISTRICT_LIST_DATA');
export const setSubDistrictListByDistrictIdAction = createAction<Area[]>(
  'SET_SUBDISTRICT_LIST_BY_DISTRICT_ID',
);
