import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { APP_ENABLE_ALCOHOL } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { getCustomerMembershipCardAction } from '@/features/loyalty/actions';
import {
  deleteFileActionV2,
  getFileListAction,
  setIsLicenseVerificationInfoPopupChecked,
  updateUserDocumentActionV2,
} from '../actions';
import { selectDefaultCardWithPoints } from '../selectors';
import { TMIDCustomerType, UploadingFile, type UserDocument } from '../types';
import { useDocumentSlots } from './useDocumentSlots';

const { ALCOHOL_LICENSE, COMPANY_AFFI, PORPOR_20, ID_DOCUMENT } = UploadingFile;
const KINDS = [ALCOHOL_LICENSE, COMPANY_AFFI, PORPOR_20, ID_DOCUMENT];

const shownOf = (list: UserDocument[]) =>
  KINDS.filter((kind) => kind !== ALCOHOL_LICENSE || getFeatureToggle(APP_ENABLE_ALCOHOL)).flatMap(
    (kind) => list.find(({ documentType }) => documentType === kind) ?? [],
  );

/** The customer's stored documents and the operator type of the default card. */
export function useMyDocuments() {
  const dispatch = useDispatch();
  const card = useAppSelector(selectDefaultCardWithPoints);
  const [list, setList] = useState<UserDocument[]>([]);
  const [outcome, setOutcome] = useState<'settled' | 'failed'>();
  const [pressedType, setPressedType] = useState<TMIDCustomerType>();
  const newestLoad = useRef(0);

  const files = useDocumentSlots({
    uploads: KINDS,
    deleteAction: deleteFileActionV2,
    onUploaded: () => getDocs(),
    onDeleted(kind) {
      setList((held) => held.filter(({ documentType }) => documentType !== kind));
      getDocs();
    },
  });

  function getDocs() {
    newestLoad.current += 1;
    const load = newestLoad.current;
    async function callback(documents: UserDocument[]) {
      if (load !== newestLoad.current) return;
      setList(documents);
      await Promise.all(shownOf(documents).map(files.hold));
      setOutcome('settled');
    }
    const callbackFail = () => load === newestLoad.current && setOutcome('failed');
    dispatch(getFileListAction({ callback, callbackFail }));
  }

  /** Also drops the lists and files that are still on their way. */
  function empty() {
    newestLoad.current += 1;
    setList([]);
    files.clear();
  }

  function switchType(businessType: TMIDCustomerType) {
    const before = pressedType;
    function callbackFail() {
      setPressedType(before);
      getDocs();
    }
    empty();
    setPressedType(businessType);
    dispatch(updateUserDocumentActionV2({ businessType, callback: getDocs, callbackFail }));
  }

  const loadForCard = useEffectEvent(getDocs);
  const cardId = card?.id;
  const wantsAlcohol = card?.alcoholOtpn ?? undefined;
  useDispatchWhen(true, getCustomerMembershipCardAction);
  useDispatchWhen(true, () => setIsLicenseVerificationInfoPopupChecked(wantsAlcohol), [cardId, wantsAlcohol]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another card has other documents
  useEffect(() => loadForCard(), [cardId]);

  const cardType = Object.values(TMIDCustomerType).find((type) => type === card?.businessType);
  const chosenType = pressedType ?? cardType ?? TMIDCustomerType.individual;

  return { businessName: card?.name, chosenType, list, outcome, files, getDocs, empty, switchType };
}
