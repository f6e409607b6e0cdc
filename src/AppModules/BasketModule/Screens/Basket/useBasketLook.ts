import { useState } from 'react';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import {
  selectBasketLoader,
  selectBasketViewItems,
  selectBasketViewResponse,
  selectIsCartFetching,
} from '../../BasketSelectors';

/** A held basket shows at once. Without one, what the screen asks for as it opens tells more. */
export function useBasketLook(hasAsked: boolean): 'loading' | 'failed' | 'empty' | 'filled' {
  const hasLines = useAppSelector((state) => isArrayNonEmpty(selectBasketViewItems(state)));
  const isUnread = useAppSelector(
    (state) => Boolean(selectBasketID(state)) && !selectBasketViewResponse(state),
  );
  // The first dish may still be on its way.
  const isFilling = useAppSelector(
    ({ basketState }) => basketState.basketIDProgress || basketState.isBasketLoading,
  );
  const isFetching = useAppSelector(selectIsCartFetching);
  const isLoading = useAppSelector(selectBasketLoader);
  const [isAnswered, setIsAnswered] = useState(false);
  if (hasAsked && !isLoading && !isAnswered) setIsAnswered(true);

  if (isFetching) return 'loading';
  if (hasLines) return 'filled';
  if (!isAnswered || isFilling) return 'loading';
  return isUnread ? 'failed' : 'empty';
}
