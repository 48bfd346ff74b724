import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ChangeBasketQuantityModalZiz } from '@/features/basket/components/ChangeBasketQuantityModal';
import { useChangeBasketQuantity } from '@/features/basket/hooks/useChangeBasketQuantity';
import type { ChangeableLine } from '@/features/basket/types';
import { oldProductDetailsModalAction } from '../../actions';
import { WeightedFreshInfoModal } from '../weightedFresh/WeightedFreshInfoModal';
import { sourceEventOf } from './buyIntentEvent';
import type { ProductCardProps } from './types';

type Props = {
  card: ProductCardProps;
  line?: ChangeableLine;
  onClose: () => void;
  /**
   * Whether the card is a row in the search suggestions. The Redux store does not record whether the sheet of such a row is
   * open.
   */
  isSearchRow?: boolean;
};

/**
 * A card's quantity sheet, or the explanation of products sold by weight, which can replace the quantity sheet. Mounted only
 * while one of the two is open.
 */
export function CardSheets({ card, line, onClose, isSearchRow }: Props) {
  const dispatch = useDispatch();
  const [isExplaining, setIsExplaining] = useState(false);
  const changes = useChangeBasketQuantity(line, card.index, card.analytic);

  useEffect(() => {
    if (isExplaining || isSearchRow) return;
    dispatch(oldProductDetailsModalAction(true));
    return () => void dispatch(oldProductDetailsModalAction(false));
  }, [dispatch, isExplaining, isSearchRow]);

  if (isExplaining) return <WeightedFreshInfoModal isVisible onClose={onClose} />;
  return (
    <ChangeBasketQuantityModalZiz
      isVisible
      {...changes}
      product={card.product}
      currentQuantity={line?.quantity ?? 0}
      sourceEvent={isSearchRow ? card.analytic?.sourceEvent || card.sourceEvent : sourceEventOf(card)}
      parentItemID={card.parentItemID}
      onClose={onClose}
      onFocus={() => card.setIsKeyboardJustClosed?.(false)}
      onLearnMorePressed={() => setIsExplaining(true)}
    />
  );
}
