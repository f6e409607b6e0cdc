import { isDeepEqual, valueAt } from '#/K3VBaseModule/Utils/records';
import { reportFailure } from '#/platform/services/reportFailure';
import type { Texts } from '#/platform/storage/records/types';
import {
  ACCOUNT,
  type Fields,
  OF_BASKET,
  type Slices,
  UNDER_WAY,
  USER_SLICES,
  WHOLES,
} from './PersistedSlices';
import { fieldsIn, parse, pick, recordsOf, rootKeyOf, textOf } from './records';
import { withoutSecrets } from './secretFields';

// Several tabs of the site share one storage, so each writes only what it changed itself.

export interface Change {
  readonly slice: string;
  readonly fields: Fields;
  /** The fields to lay over what is stored; "all" replaces it, "cleared" removes the own record too. */
  readonly what: readonly string[] | 'all' | 'cleared';
}

/** One slice that no text can hold must not keep the others from being written. */
function forgiving<Item>(work: () => readonly Item[]) {
  try {
    return work();
  } catch (failure) {
    reportFailure(failure);
    return [];
  }
}

function changedFields(slice: string, before: Fields = {}, now: Fields = {}) {
  if (before === now) return [];
  const records = recordsOf(slice);
  const isChanged = (name: string) =>
    before[name] !== now[name] &&
    records.some(({ holds }) => holds(name)) &&
    JSON.stringify(before[name]) !== JSON.stringify(now[name]);
  return forgiving(() => Object.keys({ ...before, ...now }).filter(isChanged));
}

/** What this tab changed between two states; `forced` names slices that are written in any case. */
export function changesOf(
  before: Slices,
  now: Slices,
  forced: ReadonlyMap<string, 'all' | 'cleared'>,
): readonly Change[] {
  const changed = new Map(
    Object.keys(now).map((slice) => [slice, changedFields(slice, before[slice], now[slice])]),
  );
  const whole = WHOLES.filter(({ slice, fields }) =>
    fields.some((name) => changed.get(slice)?.includes(name)),
  ).flatMap(({ slices }) => slices);
  const ofBasket = whole.includes('basketState') ? OF_BASKET : {};
  return [...changed]
    .map(([slice, own]): Change => {
      const names = [...own, ...(ofBasket[slice] ?? [])];
      const what = forced.get(slice) ?? (whole.includes(slice) ? 'all' : names);
      return { slice, fields: now[slice] ?? {}, what };
    })
    .filter(({ what }) => what.length > 0);
}

export const isSignedIn = ({ userSessionState }: Partial<Slices>) =>
  userSessionState?.isUserLoginSuccess === true;

const userIdOf = ({ profileState }: Partial<Slices>) =>
  valueAt(profileState, ['profileResponse', 'id']);

const cartIdOf = ({ basketState }: Partial<Slices>) =>
  valueAt(basketState, ['createBasketResponse', 'resource_id']);

/** The texts that tell who is signed in. */
export const USER_KEYS = [rootKeyOf('userSessionState'), rootKeyOf('profileState')];

const userIn = (held: Texts) => ({
  userSessionState: parse(held[rootKeyOf('userSessionState')]),
  profileState: parse(held[rootKeyOf('profileState')]),
});

/** The stored session, if it is that of this tab's user. */
export function sessionOfSameUser(now: Slices, held: Texts) {
  const stored = userIn(held);
  const isSame = isSignedIn(stored) && String(userIdOf(stored)) === String(userIdOf(now));
  return isSame ? stored.userSessionState : undefined;
}

const isSameUser = (now: Slices, held: Texts) => {
  const stored = userIn(held);
  return (
    isSignedIn(stored) === isSignedIn(now) && String(userIdOf(stored)) === String(userIdOf(now))
  );
};

/** The texts that tell whose basket is stored. */
export const BASKET_KEYS = [...USER_KEYS, rootKeyOf('basketState')];

export const basketStateIn = (held: Texts) => parse(held[rootKeyOf('basketState')]);

const isMoveAt = ({ basketState }: Partial<Slices>, at: string) =>
  valueAt(basketState, ['move', 'at']) === at;

/** What the customer is asked about the basket's dishes: he may answer in any tab. */
const questionIn = (slices: Partial<Slices>) => ({
  move: isMoveAt(slices, 'question') ? slices.basketState?.move : undefined,
  time: slices.basketState?.timeStatus ? slices.basketState.basketPreorderSlot : undefined,
});

/**
 * Whether another tab of this user has stored a basket that this one doesn't hold, or has asked or
 * answered a question about the one that both hold.
 */
export function hasOtherBasket(now: Slices, held: Texts) {
  const stored = { basketState: basketStateIn(held) };
  const [theirs, mine] = [stored, now].map(cartIdOf);
  const isSameQuestion = isDeepEqual(questionIn(stored), questionIn(now));
  const isSameCart = !theirs || String(theirs) === String(mine);
  return !(isSameCart && isSameQuestion) && isSameUser(now, held);
}

const workOn = ({ basketState }: Slices) =>
  JSON.stringify(UNDER_WAY.map((name) => basketState?.[name]));

export const isBasketAtRest = (now: Slices, first: Slices) =>
  workOn(now) === workOn(first) && (isMoveAt(now, 'rest') || isMoveAt(now, 'question'));

/** The basket with what it goes by, but without the work that its own tab has under way. */
export function basketIn(slices: Slices): Slices {
  const belonging = Object.entries(OF_BASKET).map(([slice, fields]) => [
    slice,
    pick(slices[slice] ?? {}, (name) => fields?.includes(name) === true),
  ]);
  const isKept = (name: string) =>
    name === 'move' ? isMoveAt(slices, 'question') : !UNDER_WAY.some((work) => work === name);
  return {
    ...Object.fromEntries(belonging),
    basketState: pick(slices.basketState ?? {}, isKept),
  };
}

/** The texts that `dueChanges` and `textsAfter` need. */
export const keysFor = (changes: readonly Change[]) => [
  ...USER_KEYS,
  ...changes.flatMap(({ slice }) => recordsOf(slice).map(({ key }) => key)),
];

/** The slices that this tab must leave as they are, since another tab has signed out or in. */
function outdatedSlices(before: Slices, now: Slices, held: Texts): readonly string[] {
  const stored = userIn(held);
  if (!stored.userSessionState) return [];
  if (!isSignedIn(before)) {
    if (!isSignedIn(stored) || isSignedIn(now)) return [];
    // A guest's basket may replace the user's; its end takes nothing from him.
    return cartIdOf(now) ? ACCOUNT : USER_SLICES;
  }
  const [mine, theirs] = [userIdOf(before), userIdOf(stored)];
  const isAnother = mine && theirs && String(mine) !== String(theirs);
  return isSignedIn(stored) && !isAnother ? [] : USER_SLICES;
}

const linesOf = ({ basketState }: Slices) => JSON.stringify(basketState?.cartItems);

/** Another tab has asked or answered something about the cart, of which this one hasn't heard. */
function isQuestionOutdated(before: Slices, now: Slices, stored: Partial<Slices>) {
  // An earlier version stored its questions otherwise.
  if (stored.basketState?.timeStatus === undefined) return false;
  const [known, own, theirs] = [before, now, stored].map(questionIn);
  return isDeepEqual(known, own) && !isDeepEqual(known, theirs);
}

/**
 * Another tab has begun a basket since. One that is filled here takes its place; one that is only
 * looked at, or that ends here, paid or emptied, does not. Nor does one that has no cart yet.
 */
function isBasketReplaced(before: Slices, now: Slices, held: Texts) {
  const stored = { basketState: basketStateIn(held) };
  const [mine, next, theirs] = [before, now, stored].map(cartIdOf);
  if (next && next === mine && next === theirs && isQuestionOutdated(before, now, stored))
    return true;
  if (next && (next !== mine || linesOf(now) !== linesOf(before))) return false;
  return Boolean(theirs) && String(theirs) !== String(mine);
}

/** The changes that count beside what the other tabs have stored. */
export function dueChanges(changes: readonly Change[], before: Slices, now: Slices, held: Texts) {
  const outdated = outdatedSlices(before, now, held);
  const due = changes.filter(({ slice }) => !outdated.includes(slice));
  if (!outdated.includes('basketState') && !isBasketReplaced(before, now, held)) return due;
  const hasBasket = cartIdOf(before) || cartIdOf(now);
  const isLeft = ({ slice, what }: Change) =>
    slice === 'basketState' && what !== 'cleared' && (hasBasket || what === 'all');
  return due
    .filter((change) => !isLeft(change))
    .map(({ slice, fields, what }): Change => {
      const isFree = (name: string) => !OF_BASKET[slice]?.includes(name);
      return { slice, fields, what: typeof what === 'string' ? what : what.filter(isFree) };
    });
}

/** The texts of a slice's records, with the change in them. */
export const textsAfter = ({ slice, fields, what }: Change, held: Texts) =>
  forgiving(() =>
    recordsOf(slice).flatMap((record): [string, string | null][] => {
      const { key, version, holds } = record;
      const written = (all: Fields) => textOf(record, withoutSecrets(slice, all));
      if (what === 'cleared' && version !== undefined) return [[key, null]];
      if (typeof what === 'string') return [[key, written(fields)]];
      if (!what.some(holds)) return [];
      const isMine = (name: string) => what.includes(name);
      const stored = fieldsIn(record, parse(held[key])) ?? fields;
      return [
        [key, written({ ...pick(stored, (name) => !isMine(name)), ...pick(fields, isMine) })],
      ];
    }),
  );
