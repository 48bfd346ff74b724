import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAccountAccessToken, selectAccountUserEmail } from '@/features/account/selectors';
import { useLanguage } from '@/localisation/locale';
import { setForceZipCodeAction, setSubdistrictAction } from '../../actions';
import {
  selectIsZipCodeForced,
  selectMultiStoreLocation,
  selectMultiStoreLocationSubdistrict,
  selectMultiStoreSubdistrict,
  selectMultiStoreZipcode,
} from '../../selectors';
import { ChangeLocationWarning } from './ChangeLocationWarning';
import { useLocationChange } from './useLocationChange';
import { useModalOpening } from './useModalOpening';
import { useReviewBasket } from './useReviewBasket';

const NewZipCodeModal = lazyPart(async () => (await import('../ZipCodeModal')).NewZipCodeModal);

/**
 * Renders the sheet to choose a delivery location, and the warnings after a change. The app renders this component only once.
 */
export function LocationSelector() {
  const language = useLanguage();
  const zipcode = useAppSelector(selectMultiStoreZipcode);
  const subdistrict = useAppSelector(selectMultiStoreSubdistrict);
  const location = useAppSelector(selectMultiStoreLocation);
  const nameInLanguage = useAppSelector((state) => selectMultiStoreLocationSubdistrict(state, language));
  const isForced = useAppSelector(selectIsZipCodeForced);
  const email = useAppSelector(selectAccountUserEmail);
  const accessToken = useAppSelector(selectAccountAccessToken);

  const { isOpen, close } = useModalOpening();
  const { applyChoice, goBack, hasFirstFailed } = useLocationChange(close);
  const reviewBasket = useReviewBasket();

  useDispatchWhen(!subdistrict || zipcode || !email, () => setForceZipCodeAction(!subdistrict || !zipcode), [
    zipcode,
    subdistrict,
    email,
    accessToken,
  ]);
  useDispatchWhen(location, () => setSubdistrictAction(nameInLanguage ?? ''), [location, language]);

  return (
    <>
      <NewZipCodeModal
        open={isOpen}
        forceZipCode={isForced}
        zipcode={zipcode}
        subdistrict={subdistrict}
        location={location}
        hasFailed={hasFirstFailed}
        onSelectLocation={applyChoice}
        onClose={close}
      />
      <ChangeLocationWarning onGoBack={goBack} onReviewBasket={reviewBasket} />
    </>
  );
}
