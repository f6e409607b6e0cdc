import { featureGateCSSEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectCustomerWebCSS } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { reachable } from '#/platform/network/reachable';

/** A style sheet names a picture by its address alone, or as styles do. */
const asStyle = (picture: string) =>
  picture.includes('(') ? picture : `url("${encodeURI(reachable(picture))}")`;

/** The picture that a takeaway's own site lies on, if it has one; `isForced` shows it anywhere. */
export function useSiteBackground(isForced = false): string | undefined {
  const isStyled = useAppSelector(featureGateCSSEnabled) && isCustomerApp();
  const background = valueAt(useAppSelector(selectCustomerWebCSS), ['websiteBackground']);
  const picture = valueAt(background, ['backgroundImage']);
  const isShown = (isStyled || isForced) && isNonEmptyString(picture) && picture !== 'none';
  return isShown ? asStyle(picture) : undefined;
}
