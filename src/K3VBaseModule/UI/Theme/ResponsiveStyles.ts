import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { ScreenModes } from '#/K3VBaseModule/Utils/ScreenModes';
import type { NamedStyles } from './makeStyles';
import type { Palette } from './Palettes';
import { MyResponsiveContext } from './ResponsiveContext';
import { useColors } from './useColors';

type Group<Styles> = { readonly [Name in keyof Styles]?: NamedStyles[string] };

/** `defaultStyle` names every style; a later group replaces a style of the same name whole. */
export interface StyleGroups<Styles extends NamedStyles> {
  readonly defaultStyle: Styles & NamedStyles;
  readonly tabletPortraitStyle?: Group<Styles>;
  readonly tabletLandscapeStyle?: Group<Styles>;
  readonly webStyle?: Group<Styles>;
  readonly webLargeScreenStyle?: Group<Styles>;
  readonly webTabletLandscapeStyle?: Group<Styles>;
  readonly webTabletPortraitStyle?: Group<Styles>;
  readonly webSmallScreenStyle?: Group<Styles>;
}

type GroupName = keyof StyleGroups<NamedStyles>;
type Mode = keyof ScreenModes;

// The first flag that is set decides; on phones an upright tablet is asked for before a lying one.
const WEB_GROUPS: readonly (readonly [Mode, ...GroupName[]])[] = [
  ['isLargeScreenMode', 'tabletLandscapeStyle', 'webTabletLandscapeStyle', 'webLargeScreenStyle'],
  ['isTabletLandscapeMode', 'tabletLandscapeStyle', 'webTabletLandscapeStyle'],
  ['isTabletPortraitMode', 'tabletPortraitStyle', 'webTabletPortraitStyle'],
  ['isSmallScreenMode', 'webSmallScreenStyle'],
];
const PHONE_GROUPS: readonly (readonly [Mode, ...GroupName[]])[] = [
  ['isLargeScreenMode', 'tabletLandscapeStyle'],
  ['isTabletPortraitMode', 'tabletPortraitStyle'],
  ['isTabletLandscapeMode', 'tabletLandscapeStyle'],
];

function groupsFor(modes: ScreenModes | undefined): GroupName[] {
  const always: GroupName[] = isWeb() ? ['defaultStyle', 'webStyle'] : ['defaultStyle'];
  const row = (isWeb() ? WEB_GROUPS : PHONE_GROUPS).find(([mode]) => modes?.[mode]);
  const [, ...groups] = row ?? [undefined];
  return [...always, ...groups];
}

/** Styles that vary by screen mode; merged once for each change of the mode. */
export class K3VResponsiveStyle<Styles extends NamedStyles> {
  private lastViewMode: ScreenModes | undefined;
  private style: Readonly<Styles> | undefined;
  private readonly groups: StyleGroups<Styles>;

  constructor(groups: StyleGroups<Styles>) {
    this.groups = groups;
  }

  setViewMode(modes?: ScreenModes): Readonly<Styles> {
    if (this.style && modes === this.lastViewMode) return this.style;
    this.lastViewMode = modes;
    const merged = Object.assign({}, ...groupsFor(modes).map((name) => this.groups[name]));
    this.style = StyleSheet.create<Styles>(merged);
    return this.style;
  }
}

/** The styles of the current screen mode, for sets without colours. */
export function useResponsiveStyle<Styles extends NamedStyles>(set: K3VResponsiveStyle<Styles>) {
  return set.setViewMode(useContext(MyResponsiveContext));
}

/** `makeStyles` for styles that also vary by screen mode. */
export function makeResponsiveStyles<Styles extends NamedStyles>(
  build: (colors: Palette) => StyleGroups<Styles>,
): () => Readonly<Styles> {
  let builtFor: Palette | undefined;
  let set: K3VResponsiveStyle<Styles>;

  function stylesFor(colors: Palette, modes: ScreenModes) {
    if (colors !== builtFor) {
      set = new K3VResponsiveStyle(build(colors));
      builtFor = colors;
    }
    return set.setViewMode(modes);
  }
  return function useStyles() {
    return stylesFor(useColors(), useContext(MyResponsiveContext));
  };
}

export interface SizeByMode<Value> {
  readonly sm?: Value;
  readonly md?: Value;
  readonly lg?: Value;
  readonly xl?: Value;
}

/** One style property that varies by screen mode, as a set with the single style `res`. */
export function getResponsiveStyles(
  property: keyof NamedStyles[string],
  sizes: number | SizeByMode<number | string> | undefined,
) {
  const { sm, md, lg, xl } =
    typeof sizes === 'number' ? { sm: sizes, md: sizes, lg: sizes, xl: sizes } : (sizes ?? {});
  const group = (size: number | string | undefined) => ({ res: { [property]: size } });
  return {
    style: new K3VResponsiveStyle({
      defaultStyle: group(sm),
      webStyle: group(sm),
      webSmallScreenStyle: group(sm),
      tabletPortraitStyle: group(md),
      webTabletPortraitStyle: group(md),
      tabletLandscapeStyle: group(lg),
      webTabletLandscapeStyle: group(lg),
      webLargeScreenStyle: group(xl),
    }),
  };
}
