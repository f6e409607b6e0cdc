/*
 * Answers questions about a takeaway's payments: which provider applies when none is named, and
 * whether the user is asked where a refund goes.
 */
import { PAYMENT_METHOD } from '#/AppModules/ProfileModule/ProfileConstants';
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isYumviaApp } from './Flavour';
import { isValidElement } from './Guards';
import { isWeb } from './Platform';
import { isUKTakeaway } from './Postcodes';

export const isTakeawaySupportOptomany = (provider: Text): boolean =>
  provider === PAYMENT_METHOD.OPTOMANY;

/**
 * Only null and undefined fall back; an empty string is returned as it is.
 */
export const getPaymentProvider = (provider: Text): string => provider ?? PAYMENT_METHOD.OPTOMANY;

/** Whether the user may choose where a refund goes. */
export function isAskRefundDestination(configuration: WebConfiguration | Missing): boolean {
  // The configuration matters on the web alone, where a missing country code gives false.
  if (!isYumviaApp()) return false;
  return (
    !isWeb() ||
    (isValidElement(configuration?.country?.code) &&
      isUKTakeaway(configuration.country.code) &&
      Boolean(configuration.features?.wallet))
  );
}
