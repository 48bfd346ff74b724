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
  /** A row leaves the slice's mark alone, and has no source of its own to fall back on. */
  isSearchRow?: boolean;
};

/** A card's quantity sheet, and the explanation of weighed goods that can take its place. Mounted only while open. */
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
