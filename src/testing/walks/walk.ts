import { stripVTControlCharacters } from 'node:util';
import { selectBasketItemsDuringNetworkError } from '#/AppModules/BasketModule/BasketSelectors';
import { loadersIn } from '../checks';
import { type Choices, choicesOf } from './choices';
import { EVERYTHING } from './move';
import { MOVES, type MoveName } from './moves';
import { createRandom } from './random';
import { RULES, type RuleName, type Stretch } from './rules';
import type { Wishes, World } from './world';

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
  let before: Choices = choicesOf(world.app.store.getState());
  let mayChange = new Set<string>();
  let wishes: Wishes = {};
  let hasMovedOn = false;
  let wasAtBasket = false;
  let lastBasket: string | undefined;
  let wasAsked = false;
  for (let made = 0; ; made++) {
    const step = nextStep(possibleMoves(world), made);
    if (!step) return;
    const move = MOVES[step.name];
    if (!move.isPossible(world)) continue;
    const counts = !move.isForShown || world.showsOwnTakeaway();
    if (move.isEnd) wishes = {};
    const wished = await move.go(world, createRandom(step.seed));
    if (counts) {
      for (const choice of move.changes ?? []) {
        mayChange.add(choice);
        // What was wished before may have given way.
        delete wishes[choice];
      }
      wishes = { ...wishes, ...wished };
    }
    note(`${step.name} → ${world.place()}`);
    if (move.isPrelude) continue;
    if (world.isInAHurry) {
      world.isInAHurry = false;
      hasMovedOn = true;
      continue;
    }
    await world.wait(QUIET_MS);
    // Then something that polls may have just asked again.
    for (const patience of [PATIENCE_MS, QUIET_MS])
      if (loadersIn(world.app.store.getState()).length > 0) await world.wait(patience);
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
    const question = world.screen.dialog();
    // Whatever closes a question answers it.
    if (wasAsked && !question) mayChange = new Set(EVERYTHING);
    wasAsked = question !== undefined;
    const said = [...(question ? [question] : []), ...world.app.banners.splice(0)];
    for (const text of said) note(`  “${text}”`);
    const broken = findBroken(world, {
      before,
      after,
      mayChange,
      wishes,
      isDisturbed,
      hasMovedOn,
      said,
    });
    if (broken) return broken;
    before = after;
    // What a bad line, another device or another tab has done may show later.
    if (world.hasFreshBasket && !world.hasOtherTab()) {
      // The basket takes off again what a bad line kept there.
      const isToGo = selectBasketItemsDuringNetworkError(world.app.store.getState());
      mayChange = new Set(isToGo ? ['dishes'] : []);
    }
    wishes = {};
    hasMovedOn = false;
  }
}
