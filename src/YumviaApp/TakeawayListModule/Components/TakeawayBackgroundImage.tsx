/*
 * Draws one takeaway's picture, with a logo chosen by the franchise name in the store's web
 * configuration as the fallback. The logo serves twice: drawn alone when the address fails the
 * check, and handed on as the default image when it passes.
 */
import { getDefaultTALogoSmall } from '#/K3VBaseModule/Images/DefaultImages';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import type { K3VFastImageProps } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { isValidImageUrl } from '#/K3VBaseModule/Utils/Guards';

interface TakeawayBackgroundImageProps extends K3VFastImageProps {
  readonly screenName: string;
  readonly id: string;
  readonly source: { readonly uri?: string | null };
}

/** A takeaway's picture, or the brand's own logo where its address is none of a picture. */
export function TakeawayBackgroundImage(props: TakeawayBackgroundImageProps) {
  const appName = useAppSelector((state) => selectInitialConfigWeb(state)?.franchise?.name);
  const logo = getDefaultTALogoSmall(appName);
  if (!isValidImageUrl(props.source.uri))
    return <K3VImage source={logo} resizeMode="cover" style={props.style} />;
  // The props are spread last, so a defaultImage among them would win over the logo.
  return <K3VFastImage defaultImage={logo} {...props} />;
}
