import { useEffect } from 'react';
import { getInitialConfigWeb } from '#/K3VBaseModule/Config/Configuration';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { handlecgadvertising } from './pageScripts';

/** Tells who advertised in the United Kingdom what an order came to. */
export function AdvertisingTag({ total }: { readonly total: LooseNumber | Missing }) {
  const isUK = isUKApp(useAppSelector(selectCountryId));
  const { currency, seo } = useAppSelector(getInitialConfigWeb);
  const iso = currency?.iso;
  const advertiser = seo?.cgKey;
  useEffect(() => {
    if (isUK && isValidElement(total)) handlecgadvertising(total, iso, advertiser);
  }, [isUK, total, iso, advertiser]);
  return null;
}
