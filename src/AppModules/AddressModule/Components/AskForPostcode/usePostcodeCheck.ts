import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { fetchDeliveryAddressByPostcode, makePostcodeLookupCall } from '../../AddressActions';
import { POSTCODE_LOOKUP_API_STATUS } from '../../AddressConstants';

/** Asks whether the takeaway serves the chosen address, and calls back once when it does. */
export function usePostcodeCheck(isDelivering: boolean, onServed: () => void) {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(({ menuState }) => menuState.selectedAddressFormAFP);
  const answer = useAppSelector(({ addressState }) => addressState.postcodeLookupResponse);
  // A good answer empties the chosen address, so its text is kept from the question on.
  const [askedText, setAskedText] = useState<string | null>(null);
  const status = isDelivering && askedText !== null ? answer?.status : undefined;

  const finish = useEffectEvent(() => {
    setAskedText(null);
    dispatch(fetchDeliveryAddressByPostcode(askedText ?? ''));
    onServed();
  });
  useEffect(() => {
    if (status === POSTCODE_LOOKUP_API_STATUS.SUCCESS) finish();
  }, [status]);

  const text = chosen?.addressText ?? '';
  return {
    text,
    isRefused: status === POSTCODE_LOOKUP_API_STATUS.FAILED,
    message: answer?.message,
    check() {
      if (!chosen?.addressObj) return;
      setAskedText(text);
      dispatch(makePostcodeLookupCall(chosen.addressObj));
    },
    /** Whoever looks for another address has done with the answer about this one. */
    forget: () => setAskedText(null),
  };
}
