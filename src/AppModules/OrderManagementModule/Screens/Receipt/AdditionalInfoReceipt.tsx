import { useEffect } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { AnswerRows } from '../../Components/Receipt/AnswerRows';
import { getCustomFieldsCustomerResponse } from '../../OrderManagementActions';
import { selectCustomFieldsCustomerResponse } from '../../OrderManagementSelectors';

/** What the customer answered to the takeaway's own questions. */
export default function AdditionalInfoReceipt({
  navigation,
  route,
}: ScreenProps<'additional_info'>) {
  const dispatch = useAppDispatch();
  const { ADDITIONAL_INFO } = useTexts();
  const { orderId, storeID, data } = route.params ?? {};
  const held = useAppSelector(selectCustomFieldsCustomerResponse);
  useEffect(
    () => navigation.setOptions({ headerTitle: ADDITIONAL_INFO }),
    [navigation, ADDITIONAL_INFO],
  );
  useEffect(() => {
    dispatch(getCustomFieldsCustomerResponse(orderId, storeID));
  }, [dispatch, orderId, storeID]);
  // The header of a wide page has no title.
  const heading = useIsWide() ? ADDITIONAL_INFO : undefined;
  return <AnswerRows answers={safeArray(data ?? held)} heading={heading} />;
}
