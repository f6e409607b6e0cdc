import { stripVTControlCharacters } from 'node:util';
import { selectBasketItemsDuringNetworkError } from '#/AppModules/BasketModule/BasketSelectors';
import { loadersIn } from '../checks';
import { choicesOf } from './choices';
import { MOVES, type MoveName } from './moves';
import { takePayment, takeRefusal } from './payment';
import { createRandom } from './random';
import { RULES, type RuleName } from './rules';
import { spokenOf } from './spoken';
import type { Stretch } from './stretch';
import type { World } from './world';

/** A move with the seed of its own choices, so that another one can be left out. */
export interface Step {
  readonly name: MoveName;
  readonly seed: number;
}

export type Note = (text: string) => void;

export interface Break {
  readonly rule: RuleName;
  /** What differs, without its values: alike for walks that end in the same way. */
  readonly about: string;
  readonly message: string;
}

const QUIET_MS = 5000;
/** Until the service can tell of an order that was just paid. */
const FILING_MS = 10_000;
/** Longer than the app waits for any request. */
const PATIENCE_MS = 60_000;

const NAMES = Object.keys(MOVES).filter((name): name is MoveName => name in MOVES);

const possibleMoves = (world: World) => NAMES.filter((name) => MOVES[name].isPossible(world));

const RULE_NAMES = Object.keys(RULES).filter((name): name is RuleName => name in RULES);

function findBroken(world: World, stretch: Stretch): Break | undefined {
  for (const rule of RULE_NAMES) {
    try {
      RULES[rule](world, stretch);
    } catch (failure) {
      const message = stripVTControlCharacters(String(failure));
      const names = message.matchAll(/^[-+] +"(\w+)":/gm);
      return { rule, about: [...new Set(names.map(([, name]) => name))].join(' '), message };
    }
  }
}

/** Somebody makes these moves, or some of his own; ends with the first broken rule. */
export async function walk(
  world: World,
  nextStep: (possible: readonly MoveName[], made: number) => Step | undefined,
  note: Note = () => {},
): Promise<Break | undefined> {
  let hasMovedOn = false;
  let wasAtBasket = false;
  let lastBasket: string | undefined;
  for (let made = 0; ; made++) {
    const step = nextStep(possibleMoves(world), made);
    if (!step) return;
    const move = MOVES[step.name];
    if (!move.isPossible(world)) continue;
    const counts = !move.isForShown || world.showsOwnTakeaway();
    const question = world.screen.dialog();
    if (move.isEnd) world.belief.wishes = {};
    const wished = await move.go(world, createRandom(step.seed));
    // Whatever closes a question answers it.
    if (question) world.loosen(spokenOf([question]));
    if (counts) {
      world.loosen(move.changes ?? []);
      if (wished) world.belief.wish(wished);
    }
    note(`${step.name} → ${world.place()}`);
    if (move.isPrelude) continue;
    if (world.isInAHurry) {
      world.isInAHurry = false;
      hasMovedOn = true;
      continue;
    }
    await world.wait(QUIET_MS);
    if (world.place() === 'order_tracking') await world.wait(FILING_MS);
    // A poll may have begun just now, and a page that offers nothing may still be coming.
    for (const patience of [PATIENCE_MS, QUIET_MS])
      if (loadersIn(world.app.store.getState()).length > 0 || !world.offers(/./))
        await world.wait(patience);
    world.app.service.local.setFault({ mode: 'normal' });
    const isDisturbed = world.hasBadLine;
    world.hasBadLine = false;
    const hasNews = world.takeNews();
    if (isDisturbed) {
      world.hasFreshBasket = false;
      world.mayCartLag = true;
      world.noteLostGroups();
    } else if (hasNews) world.hasFreshBasket = true;
    const isAtBasket = world.place() === 'basket';
    const page = world.screen.route()?.key;
    // Whoever comes back to an open basket finds there what the checkout will yet tell.
    const isTold = !world.mayCartLag || page !== lastBasket;
    world.isCartTold =
      isAtBasket && !wasAtBasket && isTold && !isDisturbed && !world.isChangedElsewhere;
    wasAtBasket = isAtBasket;
    if (isAtBasket) lastBasket = page;
    const after = choicesOf(world.app.store.getState());
    const asked = world.screen.dialog();
    const said = [...(asked ? [asked] : []), ...world.app.banners.splice(0)];
    for (const text of said) note(`  “${text}”`);
    const refusal = takeRefusal(world, said);
    const broken = findBroken(world, {
      after,
      isDisturbed,
      hasMovedOn,
      said,
      refusal,
      payment: takePayment(world),
    });
    if (broken) return broken;
    // A lost one is met again.
    world.refusal = isDisturbed ? undefined : refusal;
    world.see(after);
    // The basket takes off again what a bad line kept there.
    if (selectBasketItemsDuringNetworkError(world.app.store.getState())) world.loosen(['dishes']);
    hasMovedOn = false;
  }
}
