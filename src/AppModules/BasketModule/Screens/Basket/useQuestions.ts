import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { getCustomFieldsData } from '../../BasketCheckoutActions';
import { selectLacksQuestions } from '../../BasketPaymentSelectors';

/** Fetches the takeaway's own questions, which the checkout asks, for a page that is in front. */
export function useQuestions(isOn = true) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const areLacking = useAppSelector(selectLacksQuestions);
  const isDue = isOn && isFocused && areLacking;
  useEffect(() => {
    if (isDue) dispatch(getCustomFieldsData());
  }, [isDue, dispatch]);
}
