import { isAndroid, isIOS } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';

interface Layout {
  readonly width: number;
  readonly height: number;
}

function heightOnIOS({ width, height }: Layout, isSheet: boolean): number {
  if (device.isTablet) return isSheet ? 56 : 50;
  if (width > height) return 32;
  return isSheet ? 56 : 44;
}

/** Height of a screen's header, the status bar's share included. */
export function getDefaultHeaderHeight(
  layout: Layout,
  statusBarHeight: number,
  presentation?: string,
): number {
  if (isAndroid()) return 56 + statusBarHeight;
  if (!isIOS()) return 64 + statusBarHeight;
  const isSheet = presentation === 'modal' || presentation === 'formSheet';
  const isBelowStatusBar = isSheet && layout.width <= layout.height;
  return heightOnIOS(layout, isSheet) + (isBelowStatusBar ? 0 : statusBarHeight);
}
