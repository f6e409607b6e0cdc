import { useState } from 'react';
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
  const isKnown = useAppSelector((state) => Boolean(selectBasketViewResponse(state)));
  const isFetching = useAppSelector(selectIsCartFetching);
  const isLoading = useAppSelector(selectBasketLoader);
  const [isAnswered, setIsAnswered] = useState(false);
  if (hasAsked && !isLoading && !isAnswered) setIsAnswered(true);

  if (isFetching) return 'loading';
  if (hasLines) return 'filled';
  if (!isAnswered) return 'loading';
  return isKnown ? 'empty' : 'failed';
}
