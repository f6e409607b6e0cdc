/*
 * Turns a menu into base64 text of its deflated JSON, once for each menu and host. The text is
 * kept under the menu object itself, so it is reused only while callers pass the same object, and
 * a later change to that menu would not show.
 */
import { deflateSync } from 'node:zlib';
import { storeHost } from '../stores.ts';
import type { Menu } from './buildMenu.ts';
import { wireAddOns } from './wireAddOns.ts';
import { wireMenu } from './wireMenu.ts';

function packedOnce(write: (menu: Menu, host: string) => object) {
  const packed = new WeakMap<Menu, Map<string, string>>();
  return (menu: Menu, host = storeHost(menu.store)) => {
    const byHost = packed.get(menu) ?? new Map<string, string>();
    const text =
      byHost.get(host) ?? deflateSync(JSON.stringify(write(menu, host))).toString('base64');
    packed.set(menu, byHost.set(host, text));
    return text;
  };
}

/** The app knows by a category's host whether it holds the menu already. */
export const packedMenu = packedOnce((menu, host) =>
  wireMenu(menu).map((category) => ({ ...category, host })),
);
export const packedAddOns = packedOnce(wireAddOns);
