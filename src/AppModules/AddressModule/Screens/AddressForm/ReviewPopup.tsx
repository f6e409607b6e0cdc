/*
 * Puts two choices to the user while a flag in the store is set. The flag and the suggested
 * address both live in `addressState`, and every way out dispatches the same hiding action.
 * Reviewing only closes the popup, while going on also hands the suggestion to `save`.
 */
import { useEffect } from 'react';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { showReverseLookupAddressPopupAction } from '../../AddressActions';
import type { AddressRecord } from '../../AddressModels';

const hide = () => showReverseLookupAddressPopupAction(false, null);

/** Asks what to do with an address that the lookup couldn't confirm. */
export function ReviewPopup({ save }: { readonly save: (suggested: AddressRecord) => void }) {
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const isShown = useAppSelector((state) => state.addressState.showReverseLookupAddressPopup);
  const suggested = useAppSelector((state) => state.addressState.reverseLookupAddressData);
  // The flag would outlive the screen in the store, so unmounting hides the popup too.
  useEffect(() => () => void dispatch(hide()), [dispatch]);

  function review() {
    dispatch(hide());
    trackEvent(ANALYTICS_EVENTS.REVERSE_LOOKUP_ADDRESS_REVIEWS_CLICKED);
  }
  function proceed() {
    dispatch(hide());
    // `suggested` was read at render, so hiding first doesn't take it away. The empty object is
    // truthy, which `addressToSave` needs to count it as a suggestion.
    save(suggested ?? {});
    trackEvent(ANALYTICS_EVENTS.REVERSE_LOOKUP_ADDRESS_LETS_PROCEED_CLICKED);
  }

  return (
    <K3VModal
      isVisible={Boolean(isShown)}
      dialogCancelable={false}
      description={texts.REVERSE_LOOKUP_INVALID_ADDRESS_TEXT}
      positiveButtonText={texts.REVIEW_ADDRESS}
      positiveButtonClicked={review}
      negativeButtonText={texts.LETS_PROCEED}
      negativeButtonClicked={proceed}
      requestClose={() => dispatch(hide())}
    />
  );
}
