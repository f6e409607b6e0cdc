/*
 * Works out which portal's gates to ask for, and picks one country's entry from a gate table.
 */
import { WEB_APP_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { buildKeys } from '#/platform/build/buildKeys';

interface SiteTypes {
  readonly clientType?: string | null;
  readonly businessType?: string | null;
}

/** The portal for which feature gates are asked. */
export function getBussinessType({ clientType, businessType }: SiteTypes = {}): string {
  if (!isWeb()) return buildKeys.APP_TYPE.toLowerCase();
  // A missing business type also ends here, whatever the client type says.
  if (businessType !== WEB_APP_TYPE.FRANCHISE) return 'customer';
  return clientType === WEB_APP_TYPE.YUMVIA ? 'yumvia' : 'franchise';
}

/**
 * A missing table and an unknown country both give undefined.
 */
export const getFeatureGateDataByCountry = <Gates>(
  countryId: string | number,
  table: Readonly<Record<string, Gates>> | null | undefined,
): Gates | undefined => table?.[countryId];
