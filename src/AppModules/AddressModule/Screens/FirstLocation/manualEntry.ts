/*
 * The label and the tracking event of the choice to type a location, shared by the screen that
 * asks and the hooks behind it.
 */
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';

export function useManualEntryLabel() {
  const texts = useTexts();
  const isUK = isUKApp(useAppSelector(selectCountryId));
  return isUK ? texts.ENTER_POSTCODE_MANUALLY : texts.ENTER_LOCATION_MANUALLY;
}

/**
 * Called from the handlers of a press, not when a failed fix leads to the search by itself.
 */
export const logManualEntry = () =>
  trackEvent(SEGMENT_EVENTS.ENTER_MANULLY_SCREEN, { type: 'user_selected' });
