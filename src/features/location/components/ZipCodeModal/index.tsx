import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { accessibility } from '@/design/accessibility';
import { BottomSheet } from '@/design/components/BottomSheet';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { selectDefaultAddress } from '@/features/account/selectors';
import { selectAppIsSplashedClosed } from '@/features/app/selectors';
import { setCheckedListAction, setIsDefaultAddressZipEqualToZipCode } from '@/features/location/actions';
import { subdistrictName, toLocation } from '@/features/location/areas';
import { selectSearchZipcodeLoading } from '@/features/location/selectors';
import { stepsOfAddress, stepsOfArea } from '@/features/location/steps';
import {
  CONSTANTS,
  type MultiStoreLocation,
  type OnSelectLocation,
  type StoreArea,
  TOP_OF_BOTTOMSHEET,
} from '@/features/location/types';
import { useLanguage } from '@/localisation/locale';
import { listStyles } from '../listStyles';
import { ZipcodeStepCounter } from '../ZipcodeStepCounter';
import { Input } from './Input';
import { SearchResults } from './SearchResults';
import { useZipCodeSearch } from './useZipCodeSearch';

type Props = {
  open: boolean;
  /** Called when the sheet has closed, for whatever reason. */
  onClose: () => void;
  onSelectLocation: OnSelectLocation;
  /** If true, the customer can close the sheet only by choosing an area. */
  forceZipCode: boolean;
  zipcode?: number;
  subdistrict?: string;
  location?: MultiStoreLocation;
  /** Whether the last chosen area could not be saved. */
  hasFailed: boolean;
};

function useSheetSize(isFullScreen: boolean) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return isFullScreen
    ? { ...styles.fullScreen, height, paddingTop: Math.max(spaces.tds_global_space_40, top) }
    : { height: height - Math.max(TOP_OF_BOTTOMSHEET, top) };
}

export function NewZipCodeModal({
  open,
  onClose,
  onSelectLocation,
  forceZipCode,
  zipcode,
  subdistrict,
  location,
  hasFailed,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const language = useLanguage();
  const isSplashClosed = useAppSelector(selectAppIsSplashedClosed);
  const isSearching = useAppSelector(selectSearchZipcodeLoading);
  const defaultAddress = useAppSelector(selectDefaultAddress);
  const search = useZipCodeSearch([zipcode, subdistrict, location]);
  const size = useSheetSize(forceZipCode);
  const message = search.message ?? (hasFailed && !search.isOpen && 'multistore.message.areaNotChanged');

  const addressSteps = stepsOfAddress(defaultAddress);
  useDispatchWhen(addressSteps, () => setCheckedListAction(addressSteps ?? []), [
    defaultAddress,
    zipcode,
    language,
  ]);

  const save: OnSelectLocation = (...choice) => {
    // Ignores presses on the rows while the sheet is closing.
    if (!open) return;
    onSelectLocation(...choice);
    dispatch(setIsDefaultAddressZipEqualToZipCode(false));
  };

  function chooseResult(area: StoreArea) {
    const chosen = toLocation(area);
    save(chosen.zipcode, subdistrictName(chosen, language), chosen);
    dispatch(setCheckedListAction(stepsOfArea(area)));
    search.clear();
  }

  function onSheetLeft() {
    if (search.isOpen) search.clear();
    onClose();
  }

  return (
    <BottomSheet
      visible={open && (isSplashClosed || Platform.OS !== 'android')}
      onClose={onSheetLeft}
      onMakeWay={forceZipCode ? undefined : onClose}
      dragFromTopOnly
      closeOnDragDown={!forceZipCode}
      closeOnPressMask={!forceZipCode}
      closeOnPressBack={!forceZipCode}
      keyboardAvoidingViewEnabled={false}
      containerStyle={[styles.sheet, size]}
      contentStyle={styles.content}
      draggableIconStyle={styles.handle}
    >
      <Input
        {...accessibility('input_zipcode')}
        inputId="zipcode"
        placeholder={t('multistore.label.searchForZipCode')}
        keyboardType="number-pad"
        returnKeyType="done"
        maxLength={CONSTANTS.ZIPCODE_MAX_LEN}
        value={search.text}
        onChangeText={search.type}
        isLeftIcon
        isSearchText={search.text !== ''}
        onClearSearchInput={search.clear}
        errorMessage={message ? t(message) : undefined}
        containerStyle={styles.field}
      />
      {isSearching && <ActivityIndicator color={colors.tds_global_color_red} style={listStyles.spinner} />}
      {search.isOpen && search.hasFailed && !isSearching && <LoadFailure onRetry={search.retry} />}
      {!search.isOpen && <ZipcodeStepCounter handleSubmit={save} />}
      {search.isOpen && search.results.length > 0 && (
        <SearchResults areas={search.results} searchText={search.text} onChoose={chooseResult} />
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '100%' },
  fullScreen: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  handle: {
    width: 134,
    height: 5,
    marginTop: spaces.tds_global_space_16,
    marginBottom: spaces.tds_global_space_16,
    borderRadius: radius.tds_global_radius_3,
    backgroundColor: colors.tds_global_color_grey_30,
  },
  content: { flex: 1, padding: 0 },
  field: { marginHorizontal: spaces.tds_global_space_16 },
});
