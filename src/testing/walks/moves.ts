import type { Move } from './move';
import { account } from './moves/account';
import { addresses } from './moves/addresses';
import { dishes } from './moves/dishes';
import { extras } from './moves/extras';
import { finding } from './moves/finding';
import { groups } from './moves/groups';
import { order } from './moves/order';
import { paying } from './moves/paying';
import { everyday } from './moves/world';

const TABLE = {
  ...finding,
  ...dishes,
  ...order,
  ...addresses,
  ...extras,
  ...account,
  ...groups,
  ...paying,
  ...everyday,
};

export type MoveName = keyof typeof TABLE;

/** What somebody may do next; a new move is a row in one of these files. */
export const MOVES: Readonly<Record<MoveName, Move>> = TABLE;
