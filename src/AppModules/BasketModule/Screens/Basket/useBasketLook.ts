import { useState } from 'react';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import {
  selectBasketLoader,
  selectBasketViewItems,
  selectBasketViewResponse,
  selectIsCartFetching,
} from '../../BasketSelectors';

/** A held basket shows at once. Without one, the first request since the screen opened tells more. */
export function useBasketLook(): 'loading' | 'failed' | 'empty' | 'filled' {
  const hasLines = useAppSelector((state) => isArrayNonEmpty(selectBasketViewItems(state)));
  const isKnown = useAppSelector((state) => Boolean(selectBasketViewResponse(state)));
  const isFetching = useAppSelector(selectIsCartFetching);
  const isLoading = useAppSelector(selectBasketLoader);
  const [step, setStep] = useState<'opening' | 'asking' | 'told'>('opening');
  if (step === 'opening' && isLoading) setStep('asking');
  if (step === 'asking' && !isLoading) setStep('told');

  if (isFetching) return 'loading';
  if (hasLines) return 'filled';
  if (step !== 'told') return 'loading';
  return isKnown ? 'empty' : 'failed';
}
