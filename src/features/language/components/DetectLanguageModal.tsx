import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { sleep } from '@/core/sleep';
import { useAppSelector } from '@/core/storeHooks';
import { Button } from '@/design/components/Button';
import { spaces } from '@/design/tokens/spaces';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { getHomePageStructureAction } from '@/features/home/actions';
import { isENLocale, isTHLocale, LOCALE, type Locale } from '@/localisation/locale';
import {
  afterEarlierChanges,
  announceLanguage,
  applyLanguage,
  LANGUAGE_CHANGE_DELAY,
} from '../changeLanguage';
import { LanguageSheet, type SheetProps } from './LanguageSheet';

const english = { language: LOCALE.EN, title: 'language.button.engLanguage', isPrimary: isENLocale } as const;
const thai = { language: LOCALE.TH, title: 'language.button.thaiLanguage', isPrimary: isTHLocale } as const;
const CHOICES = isTHLocale ? [thai, english] : [english, thai];

type ButtonProps = { title: string; onPress: () => void; isPrimary: boolean };

function LanguageButton({ isPrimary, ...button }: ButtonProps) {
  return (
    <Button
      {...button}
      outline={!isPrimary}
      dark={!isPrimary}
      style={isPrimary ? styles.primary : styles.secondary}
    />
  );
}

export function DetectLanguageModal(sheet: SheetProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const [loading, setLoading] = useState(false);

  async function choose(language: Locale, close: () => void) {
    setLoading(true);
    await sleep(LANGUAGE_CHANGE_DELAY);
    if (await afterEarlierChanges(() => applyLanguage(language))) {
      close();
      announceLanguage(dispatch, language, isSignedIn);
      dispatch(getHomePageStructureAction());
    }
    setLoading(false);
  }

  return (
    <LanguageSheet {...sheet} title={t('language.message.deviceLangChanged')} loading={loading}>
      {(close) =>
        CHOICES.map(({ language, title, isPrimary }) => (
          <LanguageButton
            key={language}
            title={t(title)}
            isPrimary={isPrimary}
            onPress={() => choose(language, close)}
          />
        ))
      }
    </LanguageSheet>
  );
}

const styles = StyleSheet.create({
  primary: { marginTop: spaces.tds_global_space_32 },
  secondary: { marginTop: spaces.tds_global_space_16, borderWidth: 0.5 },
});
