import type { NamedStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { StyleGroups } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';

type Table<Styles> = { readonly [Name in keyof Styles]?: NamedStyles[string] };

interface WideTables<Styles> {
  /** For phones and tablets that start on their side, and below the site's. */
  readonly landscape?: Table<Styles>;
  /** For the site's wide layout. */
  readonly web?: Table<Styles>;
}

/**
 * The menu's sheets name every style in the phone's table. A wider layout's entry replaces that one
 * whole. The site follows its window; phones keep the orientation of their start.
 */
export function menuTables<Styles extends NamedStyles>(
  phone: Styles & NamedStyles,
  { landscape, web }: WideTables<Styles>,
): StyleGroups<Styles> {
  if (isWeb())
    return { defaultStyle: phone, tabletLandscapeStyle: Object.assign({}, landscape, web) };
  return { defaultStyle: isLandscapeDevice ? Object.assign({}, phone, landscape) : phone };
}
