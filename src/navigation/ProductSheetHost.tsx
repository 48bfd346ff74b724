import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { lazyCode, useLazyCode } from '@/core/lazyCode';
import { useAppSelector } from '@/core/storeHooks';
import { whenIdle } from '@/core/whenIdle';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import {
  changeScreenInFrontAction,
  handleProductDetailsModalIsHiddenAction,
} from '@/features/product/actions';
import { useOpensInSheet } from '@/features/product/hooks/sheetHooks';
import { selectProductDetailsModalCurrentProductId } from '@/features/product/selectors';
import { useScreenInFront } from './hooks/useScreenInFront';

const sheet = lazyCode(
  async () =>
    (await import('@/features/product/screens/ProductDetails/ProductDetailsModal')).ProductDetailsModal,
);

/**
 * The product sheet, whose code is not part of the first load. The sheet is hidden when another page opens, and reopens when
 * the customer goes back.
 */
export function ProductSheetHost() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const opensInSheet = useOpensInSheet();
  const isWanted = useAppSelector((state) => selectProductDetailsModalCurrentProductId(state) !== undefined);
  const { code: Sheet } = useLazyCode(sheet, isWanted, () => {
    dispatch(handleProductDetailsModalIsHiddenAction());
    showFlashMessage({ type: 'warning', icon: 'warning', message: t('screens.failed') });
  });

  useEffect(() => (opensInSheet ? whenIdle(sheet.preload) : undefined), [opensInSheet]);

  useScreenInFront((change) => dispatch(changeScreenInFrontAction(change)));

  return Sheet ? <Sheet /> : null;
}
