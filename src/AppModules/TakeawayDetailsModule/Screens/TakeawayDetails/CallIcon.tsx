/*
 * Shows a phone icon that dials the takeaway and records the call for analytics. The number
 * decides at render whether there is an icon; the rest of what dialling needs is read from the
 * state when it is pressed.
 */
import { dialTakeaway } from '#/AppModules/OrderManagementModule/Utils/dialTakeaway';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectPhoneToDial } from '#/K3VBaseModule/Selectors/PhoneSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';

/** Calls the takeaway, from the end of the page's bar. */
export function CallIcon() {
  // Taking the store itself gives the handler fresh state without rendering again on each change
  // of it.
  const { getState } = useAppStore();
  const { CALL_TAKEAWAY } = useTexts();
  const phone = useAppSelector((state) => selectStoreConfigResponse(state)?.phone);
  // An empty or missing number leaves no icon, so call runs only with a number to dial.
  if (!isNonEmptyString(phone)) return null;

  function call() {
    const state = getState();
    const countryId = selectStoreConfigResponse(state)?.country_id;
    // The dialling is not waited for, so the event records the press and not whether a call came
    // about.
    void dialTakeaway(selectPhoneToDial(state, phone, countryId));
    trackEvent(SEGMENT_EVENTS.TA_CALLED, { source: 'takeaway_info_page' });
  }
  // The slop adds 20 on each side of an icon of 25, so about 65 each way reacts to a finger.
  return (
    <K3VTouchableOpacity
      screenName={SCREEN_NAME.INFORMATION}
      id={VIEW_ID.CALL_ICON}
      aria-label={CALL_TAKEAWAY}
      hitSlop={20}
      style={{ marginRight: 12 }}
      onPress={call}
    >
      <K3VIcon icon={FONT_ICON.CALL_FILLED} size={25} />
    </K3VTouchableOpacity>
  );
}
