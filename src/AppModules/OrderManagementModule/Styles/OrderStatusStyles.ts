/*
 * Joins the style groups of the order page into one sheet and hands out the one that fits the
 * present width. The narrow and the wide sheet each have their own hook, made once when the module
 * loads.
 */
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { frameStyles, refundStyles } from './orderPageStyles';
import { cardStyles, driverMapStyles, takeawayMapStyles } from './orderWidgetStyles';
import { footballBannerStyles, gameInvitationStyles } from './scoreGameStyles';

function sheetFor(colors: Palette, isWide: boolean) {
  // A wide tablet gets `isWide` alone; a narrow site gets neither flag.
  const layout = { isWide, isWideSite: isWide && isWeb() };
  // If two groups use the same name, the later spread wins without a warning.
  return {
    ...frameStyles(colors, layout),
    ...refundStyles(colors),
    ...cardStyles(colors),
    ...driverMapStyles(colors, layout),
    ...takeawayMapStyles(colors, layout),
    ...gameInvitationStyles(colors, layout),
    ...footballBannerStyles(colors, layout),
  };
}

const useNarrowStyles = makeStyles((colors) => sheetFor(colors, false));
const useWideStyles = makeStyles((colors) => sheetFor(colors, true));

/** What the page of an order under way and its blocks share. */
export function useOrderStatusStyles() {
  // Both hooks run on every render and only their results are chosen between, because the order of
  // hook calls must not change when the width does.
  const narrow = useNarrowStyles();
  const wide = useWideStyles();
  return useIsWide() ? wide : narrow;
}

export type OrderStatusStyles = ReturnType<typeof useOrderStatusStyles>;
