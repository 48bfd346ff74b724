import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { InputPicker } from '@/design/components/InputPicker';
import { Loader, Veil } from '@/design/components/Loader';
import { ListFooter } from '@/design/molecules/ScreenState';
import { spaces } from '@/design/tokens/spaces';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { POSTAL_CODE_LENGTH } from '../../constants';
import { selectProvinceDistrictList } from '../../selectors';
import type { Area } from '../../types';
import { areaName, isNamed } from '../areas';
import { type AddressFormState, NO_PIN } from './useAddressForm';
import { AREA_FIELDS, type AreaField } from './useAreas';

export function AreaPickers({ form, needsPostalCode }: { form: AddressFormState; needsPostalCode: boolean }) {
  const { t } = useTranslation();
  const isEnglish = useLanguage() === LOCALE.EN;
  const list = useAppSelector(selectProvinceDistrictList) ?? [];
  const { values, areas } = form;
  const hasCode = values.postalCode.length === POSTAL_CODE_LENGTH;
  const offersAllProvinces = !needsPostalCode && !values.postalCode;

  const namesOf = (options: Area[]) => [...new Set(options.map((area) => areaName(area, isEnglish) ?? ''))];
  const optionsOf = (field: AreaField) =>
    field === 'province' && offersAllProvinces ? list.map(({ province }) => province) : areas[field].options;

  function pick(field: AreaField, name: string) {
    if (!name || name === values[field]) return;
    const below = AREA_FIELDS.slice(AREA_FIELDS.indexOf(field) + 1).map((lower) => [lower, '']);
    const postalCode = values.postalCode || list.find(({ province }) => isNamed(province, name))?.id;
    form.change({ [field]: name, ...Object.fromEntries(below), postalCode, ...NO_PIN });
  }

  return (
    <>
      <View>
        {AREA_FIELDS.map((field) => {
          const caption = `${t(`address.label.${field}`)}*`;
          return (
            <InputPicker
              key={field}
              options={namesOf(optionsOf(field)).map((name) => ({ label: name, value: name }))}
              value={values[field]}
              placeholder={caption}
              subLabel={values[field] ? caption : undefined}
              disabledPlaceholder={!!values[field]}
              disabled={needsPostalCode && !hasCode}
              onChange={(name) => pick(field, name)}
              containerStyle={styles.picker}
            />
          );
        })}
        {needsPostalCode && (hasCode ? form.isLoading && <Loader /> : <Veil />)}
      </View>
      {areas.retry && <ListFooter isLoading={false} hasFailed onRetry={areas.retry} />}
    </>
  );
}

const styles = StyleSheet.create({ picker: { marginVertical: spaces.tds_global_space_8 } });
