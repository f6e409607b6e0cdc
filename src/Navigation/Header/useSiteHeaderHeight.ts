import { featureGateCSSEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectCustomerWebCSS } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** How high a site's style sheet wants the header, if it says so. */
export function useSiteHeaderHeight(): number | undefined {
  const isStyled = useAppSelector(featureGateCSSEnabled);
  const height = Number.parseInt(String(useAppSelector(selectCustomerWebCSS)?.navbarHeight), 10);
  return isWeb() && isStyled && height > 0 ? height : undefined;
}
