import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFlags } from '@/configuration/flags/FlagsProvider';
import {
  BC_ENABLE_DELETE_ADDRESS,
  BC_ENABLE_MAP_ENHANCEMENT,
  ENABLED_NEW_ADDRESS_DESIGN,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle, useToggleAtStart } from '@/configuration/flags/useFeatureToggle';
import { spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { FormScroll } from '@/design/form/FormScroll';
import { FormCheckbox } from '@/design/form/fields';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { WarningIcon } from '@/icons';
import { HeaderLeftButton, HeaderRightButton } from '@/navigation/headers/HeaderButtons';
import { DeleteAddressModal, DiscardModal, FooterButton, Note } from '../components/parts';
import type { AddressInputName } from '../constants';
import { MapComponent } from '../map/MapComponent';
import { StaticMap } from '../map/StaticMap';
import { AddressInput, INPUT_ORDER } from './AddressInput';
import { AreaPickers } from './AreaPickers';
import type { AddressFormProps, Generation } from './types';
import { type AddressFormState, NO_PIN, useAddressForm } from './useAddressForm';
import { useFormActions } from './useFormActions';

const TITLE_HEIGHT = 80;
const FALLBACK_POSTAL_CODE = '10150';

export function AddressFormBody({ generation, ...props }: AddressFormProps & { generation: Generation }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const isNewDesign = !!useFlags()[ENABLED_NEW_ADDRESS_DESIGN];
  const hasFullMap = useToggleAtStart(BC_ENABLE_MAP_ENHANCEMENT);
  const [isScrolled, setIsScrolled] = useState(false);
  const form = useAddressForm(props.addressId, generation);
  const { save, cancel, remove, openFullMap, leaveQuestion, isBusy } = useFormActions(
    form,
    props,
    generation,
  );

  const title = t(props.addressId ? 'address.title.editAddress' : 'address.button.addNewAddress');
  const input = (name: AddressInputName) => (
    <AddressInput key={name} form={form} name={name} isNewDesign={isNewDesign} />
  );
  const status = { isValid: form.isValid, isLoading: isBusy };

  return (
    <View style={[styles.form, hasFullMap && { paddingTop: top }]}>
      {!props.hideHeaderButton && (
        <HeaderButtons {...status} title={isScrolled ? title : ''} onSave={save} onCancel={cancel} />
      )}
      <FormScroll
        testID="address_form"
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > TITLE_HEIGHT)}
        contentContainerStyle={styles.content}
      >
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {INPUT_ORDER.filter(
          (name) => name !== 'deliveryInstructions' && (isNewDesign || name !== 'taxId'),
        ).map(input)}
        <AreaPickers form={form} needsPostalCode={generation.needsPostalCode} />
        {!isNewDesign && <Text style={styles.section}>{t('address.title.taxPurposes')}</Text>}
        {input(isNewDesign ? 'deliveryInstructions' : 'taxId')}
        {hasFullMap ? (
          <MapPreview form={form} onPress={openFullMap} />
        ) : (
          isNewDesign && <LiveMap form={form} />
        )}
        <FormCheckbox
          control={form.control}
          name="useAsDefaultAddress"
          label={t(isNewDesign ? 'address.label.setAsDefaultAddress' : 'address.label.useAsDefaultAddress')}
          disabled={form.isDefaultFixed}
          containerStyle={styles.checkbox}
        />
        <DeleteButton id={props.addressId} addressIndex={props.addressIndex} onDelete={remove} />
      </FormScroll>
      {hasFullMap && (
        <FooterButton
          testId="address_save"
          title={t('global.save')}
          disabled={!form.isValid}
          loader={isBusy}
          loaderSpinning
          onPress={save}
        />
      )}
      <DiscardModal {...leaveQuestion} />
    </View>
  );
}

type HeaderProps = {
  title: string;
  isValid: boolean;
  isLoading: boolean;
  onSave: () => void;
  onCancel: () => void;
};

/** Renders nothing itself, but sets the title and the buttons in the header of the screen. */
function HeaderButtons({ title, isValid, isLoading, onSave, onCancel }: HeaderProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const latest = useRef({ onSave, onCancel });
  useLayoutEffect(() => {
    latest.current = { onSave, onCancel };
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerShown: true,
      headerLeft: () => (
        <HeaderLeftButton label={t('global.cancel')} onPress={() => latest.current.onCancel()} />
      ),
      headerRight: () => (
        <HeaderRightButton
          label={t('global.save')}
          loading={isLoading}
          disabledButton={!isValid}
          onPress={() => latest.current.onSave()}
        />
      ),
    });
  }, [navigation, t, title, isValid, isLoading]);
  return null;
}

type MapPreviewProps = { form: AddressFormState; onPress: () => void };

function MapPreview({ form: { values }, onPress }: MapPreviewProps) {
  const { t } = useTranslation();
  return (
    <Pressable role="button" {...spokenName(t('address.message.confirmPinPreview'))} onPress={onPress}>
      <StaticMap
        userAddr={values.address}
        zip={values.postalCode || FALLBACK_POSTAL_CODE}
        province={values.province}
        district={values.district}
        subdistrict={values.subdistrict}
        userLat={values.user_latitude || 0}
        userLng={values.user_longitude || 0}
      />
    </Pressable>
  );
}

function LiveMap({ form }: { form: AddressFormState }) {
  const { t } = useTranslation();
  return (
    <View style={styles.liveMap}>
      <Note icon={<WarningIcon size={20} />} text={t('address.message.mapInfo')} />
      <View style={styles.map}>
        <MapComponent
          values={form.values}
          place={form.place}
          storedPlace={form.storedPlace}
          onChange={({ latitude, longitude }, isTapped) => {
            const pin = isTapped ? { user_latitude: latitude, user_longitude: longitude } : NO_PIN;
            form.change({ latitude, longitude, ...pin });
          }}
        />
      </View>
    </View>
  );
}

type DeleteProps = {
  id?: string;
  addressIndex?: number;
  onDelete: (id: string, addressIndex: number) => void;
};

function DeleteButton({ id, addressIndex, onDelete }: DeleteProps) {
  const { t } = useTranslation();
  const [isAsking, setIsAsking] = useState(false);
  const isOffered = useFeatureToggle(BC_ENABLE_DELETE_ADDRESS);
  if (!id || !isOffered) return null;

  const remove = () => {
    if (addressIndex === undefined) return;
    setIsAsking(false);
    onDelete(id, addressIndex);
  };

  return (
    <>
      <Button
        outline
        testId="address_delete"
        title={t('address.button.deleteAddress')}
        onPress={() => setIsAsking(true)}
      />
      <DeleteAddressModal visible={isAsking} onConfirm={remove} onCancel={() => setIsAsking(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, backgroundColor: colors.tds_global_color_white },
  content: { paddingHorizontal: spaces.tds_global_space_20, paddingBottom: spaces.tds_global_space_24 },
  title: {
    ...fonts.style.tds_ui_font_heading_h2_semi,
    marginTop: spaces.tds_global_space_18,
    marginBottom: spaces.tds_global_space_12,
  },
  section: { ...fonts.style.tds_ui_font_heading_semi, marginTop: spaces.tds_global_space_16 },
  liveMap: { gap: spaces.tds_global_space_8, marginTop: spaces.tds_global_space_8 },
  map: { height: 400, overflow: 'hidden', borderRadius: radius.tds_global_radius_8 },
  checkbox: { alignItems: 'center', marginVertical: spaces.tds_global_space_20 },
});
