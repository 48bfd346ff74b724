import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { sleep } from '@/core/sleep';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { getHomePageStructureAction } from '@/features/home/actions';
import type { Locale } from '@/localisation/language';
import {
  afterEarlierChanges,
  announceLanguage,
  applyLanguage,
  LANGUAGE_CHANGE_DELAY,
} from '../changeLanguage';
import { rememberDeviceLanguage } from '../deviceLanguage';

export function useChangeLanguageModal() {
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const [loading, setLoading] = useState(false);

  const handleChangeLanguage = (language: Locale) =>
    afterEarlierChanges(async () => {
      if ((await applyLanguage(language)) && (await rememberDeviceLanguage()))
        announceLanguage(dispatch, language, isSignedIn);
      dispatch(getHomePageStructureAction());
    });

  async function changeLanguageWithLoading(close: () => void, language: Locale) {
    setLoading(true);
    await sleep(LANGUAGE_CHANGE_DELAY);
    await handleChangeLanguage(language);
    close();
    setLoading(false);
  }

  return { loading, handleChangeLanguage, changeLanguageWithLoading };
}
