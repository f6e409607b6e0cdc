/*
 * Sends one analytics event for the result, with the method and the three consent choices attached
 * in either case.
 */
import {
  type AnalyticsProfile,
  convertProfileResponseToAnalytics,
  logLoginAnalytics,
} from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import type { ConsentBoxes } from '../AuthModels';

/** Reports who has signed up or in, or that a sign-up has failed. */
export function* analyticsLog(
  result: typeof Constants.SUCCESS | typeof Constants.FAILED,
  fields: AnalyticsProfile & ConsentBoxes,
  method: string,
) {
  const country = yield* select(selectCountryIso);
  const extra = {
    method,
    sms_opt_in: fields.smsChecked,
    email_opt_in: fields.emailChecked,
    notification_opt_in: fields.notificationChecked,
  };
  // Anything but SUCCESS counts as a failure. `logLoginAnalytics` takes the fields as they are,
  // while `trackEvent` needs them converted first; there `extra` comes last and wins over equal
  // names.
  if (result === Constants.SUCCESS)
    logLoginAnalytics(fields, country, SEGMENT_EVENTS.SIGN_UP_SUCCESS, extra);
  else
    trackEvent(SEGMENT_EVENTS.SIGN_UP_FAIL, {
      ...convertProfileResponseToAnalytics(fields, country),
      ...extra,
    });
}
