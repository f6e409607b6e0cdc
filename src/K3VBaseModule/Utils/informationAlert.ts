import { CommonActions } from '@react-navigation/native';
import { LOCALIZATION_STRINGS } from '../Localization/LocalizationStrings';
import { SCREEN_OPTIONS } from '../Navigation/RouteTable';
import type { ParamsOf } from '../Navigation/RouteTypes';

/** The action that opens the alert; the caller dispatches it on its navigator. */
export const showInformationAlert = (
  title: string,
  description: string,
  positiveButtonText: string = LOCALIZATION_STRINGS.OK,
) =>
  CommonActions.navigate(SCREEN_OPTIONS.ALERT.route_name, {
    title,
    description,
    positiveButtonText,
  } satisfies ParamsOf<'alert_modal'>);
