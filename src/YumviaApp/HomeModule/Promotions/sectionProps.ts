/*
 * Prepares what a section is drawn with. One helper puts the app's font names in place of the face
 * names in configured styles, and the other picks the page's props that suit the kind of section.
 */
import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { isRecord } from '#/K3VBaseModule/Utils/records';
import { DYNAMIC_COMPONENT } from './PromotionConstants';
import type { SectionHost } from './PromotionModels';

const FACES = new Map<string, string>(Object.entries(FONT_FAMILY));

function withFace(style: unknown): unknown {
  // Values without a face, such as a plain "#123456", pass through untouched.
  if (!isRecord(style) || !style.fontFamily) return style;
  const { fontFamily: face } = style;
  // "medium" is looked up as MEDIUM and gives "Lato-Medium". An unknown name gives undefined, and
  // a face that is no string, such as 7, gives the medium one.
  return {
    ...style,
    fontFamily: typeof face === 'string' ? FACES.get(face.toUpperCase()) : FONT_FAMILY.MEDIUM,
  };
}

/** The configuration names a style's face as "medium". It serves again, so it stays as it is. */
export const updateFontFamily = (customStyles: unknown): unknown =>
  isRecord(customStyles)
    ? Object.fromEntries(
        Object.entries(customStyles).map(([name, style]) => [name, withFace(style)]),
      )
    : customStyles;

/** What a section gets from its page, whatever the configuration says. */
export function getDynamicPromotionScreenProps(
  { screenName, isLandscapeTabletWebDevice, handleButtonPress }: Partial<SectionHost> = {},
  component?: string,
): Partial<SectionHost> & { readonly showComponent?: boolean } {
  const common = { showComponent: true, screenName, isLandscapeTabletWebDevice };
  switch (component) {
    case DYNAMIC_COMPONENT.PARTNER_SECTION:
    case DYNAMIC_COMPONENT.FAQ_SECTION:
      return common;
    case DYNAMIC_COMPONENT.OFFER_SECTION:
    case DYNAMIC_COMPONENT.HOME_SLIDER_SECTION:
      return { ...common, handleButtonPress };
    default:
      // An unknown component gets no showComponent, and nothing of the page either.
      return {};
  }
}
