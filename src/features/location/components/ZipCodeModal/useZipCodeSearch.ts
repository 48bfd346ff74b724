import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { getSearchZipCodeAction, setNewZipCodeErrorAction } from '@/features/location/actions';
import { sharedRefusal } from '@/features/location/areas';
import { selectMultiStoreNewZipcodeError, selectStoreAreaZipcodeList } from '@/features/location/selectors';
import {
  CONSTANTS,
  DEFAULT_NOT_DELIVERABLE,
  DEFAULT_SOON,
  type StoreArea,
  ZipcodeError,
} from '@/features/location/types';
import type { TextKey } from '@/localisation/translator';

const REFUSAL_ERRORS = {
  [DEFAULT_NOT_DELIVERABLE]: ZipcodeError.OUT_OFF_AREA_ERROR,
  [DEFAULT_SOON]: ZipcodeError.DEFAULT_SOON_AREA,
};

const MESSAGES = {
  [ZipcodeError.OUT_OFF_AREA_ERROR]: 'multistore.message.thisZipCodeIsOutsideofTovakQorDeliveryArea',
  [ZipcodeError.INVALID_CODE]: 'multistore.message.pleaseEnterValidZipCode',
  [ZipcodeError.DEFAULT_SOON_AREA]: 'multistore.message.thisZipcodeWillSoonInDeliveryArea',
} satisfies Record<string, TextKey>;

/**
 * Returns the error for a complete zip code, if there is one. `areas` may still be the result for an earlier text. In that
 * case, `areas` does not include the zip code and is ignored.
 */
function judge(text: string, areas: StoreArea[], foundNothing: boolean) {
  if (text.length !== CONSTANTS.ZIPCODE_MAX_LEN) return undefined;
  if (foundNothing) return ZipcodeError.INVALID_CODE;
  const refusal = areas.some(({ z }) => z === text) ? sharedRefusal(areas) : undefined;
  return refusal && REFUSAL_ERRORS[refusal];
}

/** Searches for a zip code. Empties the search field when `heldArea`, the current delivery area, changes. */
export function useZipCodeSearch(heldArea: unknown[]) {
  const dispatch = useDispatch();
  const areas = useAppSelector(selectStoreAreaZipcodeList);
  const searchError = useAppSelector(selectMultiStoreNewZipcodeError);
  const hasFailed = searchError === ZipcodeError.NOT_ASKED;
  const foundNothing = searchError === ZipcodeError.INVALID_CODE;
  const [text, setText] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const isSearchable = text.length >= CONSTANTS.ZIPCODE_MIN_LEN;
  const error = judge(text, areas, foundNothing);

  useDispatchWhen(true, () => setNewZipCodeErrorAction(''));
  // biome-ignore lint/plugin: the result only depends on the typed text
  useDispatchWhen(isSearchable, () => getSearchZipCodeAction(text), [text]);
  useEffect(() => {
    setText('');
    setIsOpen(false);
  }, [...heldArea]);

  function clear() {
    setText('');
    setIsOpen(false);
    if (isOpen) Keyboard.dismiss();
    if (searchError) dispatch(setNewZipCodeErrorAction(''));
  }

  function type(typed: string) {
    if (!typed) return clear();
    setText(typed);
    setIsOpen(true);
    if (typed.length === CONSTANTS.ZIPCODE_MAX_LEN) Keyboard.dismiss();
  }

  const results = isSearchable && !error ? areas : [];
  const retry = () => dispatch(getSearchZipCodeAction(text));
  return {
    text,
    isOpen,
    results,
    hasFailed,
    retry,
    message: error && MESSAGES[error],
    type,
    clear,
  };
}
