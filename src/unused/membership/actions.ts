// Unused. Instead, a card is created together with the member id, and `updateUserDocumentActionV2` changes documents.
import { createAction } from '@reduxjs/toolkit';
import type { StoredDocument } from '@/features/membership/types';

export const generateMemberCardAction = createAction('GENERATE_MEMBER_CARD');
export const updateUserDocumentAction = createAction<StoredDocument>('UPDATE_USER_DOCUMETN');
export const getProvinceAndDistrictsAction = createAction('GET_PROVINCE_DISTRICT_LIST');
export const getSubDistrictListByDistrictIdAction = createAction('GET_SUBDISTRICT_LIST_BY_DISTRICT_ID');
