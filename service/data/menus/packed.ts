import { deflateSync } from 'node:zlib';
import type { Menu } from './buildMenu.ts';
import { wireAddOns } from './wireAddOns.ts';
import { wireMenu } from './wireMenu.ts';

function packedOnce(write: (menu: Menu) => object) {
  const packed = new WeakMap<Menu, string>();
  return (menu: Menu) => {
    const text = packed.get(menu) ?? deflateSync(JSON.stringify(write(menu))).toString('base64');
    packed.set(menu, text);
    return text;
  };
}

export const packedMenu = packedOnce(wireMenu);
export const packedAddOns = packedOnce(wireAddOns);
