import type { Move } from './move';
import { account } from './moves/account';
import { addresses } from './moves/addresses';
import { again } from './moves/again';
import { bank } from './moves/bank';
import { dishes } from './moves/dishes';
import { extras } from './moves/extras';
import { finding } from './moves/finding';
import { groups } from './moves/groups';
import { order } from './moves/order';
import { orders } from './moves/orders';
import { otherDevice } from './moves/otherDevice';
import { paying } from './moves/paying';
import { tables } from './moves/tables';
import { tabs } from './moves/tabs';
import { everyday } from './moves/world';

const TABLE = {
  ...finding,
  ...again,
  ...dishes,
  ...order,
  ...addresses,
  ...extras,
  ...account,
  ...groups,
  ...paying,
  ...bank,
  ...orders,
  ...tables,
  ...tabs,
  ...otherDevice,
  ...everyday,
};

export type MoveName = keyof typeof TABLE;

/** What somebody may do next; a new move is a row in one of these files. */
export const MOVES: Readonly<Record<MoveName, Move>> = TABLE;
