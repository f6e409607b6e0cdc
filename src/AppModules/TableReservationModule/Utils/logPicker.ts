import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';

type PickerEvent = `${'show' | 'hide'}_${'date' | 'time'}_picker` | `${'date' | 'time'}_selected`;

export const logPicker = (event: PickerEvent) =>
  logAction(ANALYTICS_SCREENS.TABLE_RESERVATION, event);
