/*
 * Checks what preorderReducer does with the chosen time by replaying short lists of actions from
 * the initial state. The cases cover when the order-time controls may name a time, and which
 * events drop or keep it.
 */
import { setLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import {
  resetPreorder,
  setUIPreorderSlotAction,
  setUserSelelctedPreorderSlot,
} from './PreorderActions';
import { KEYS_TO_RETAIN_ON_RESET } from './PreorderConstants';
import { preorderReducer } from './PreorderReducer';

type Action = Parameters<typeof preorderReducer>[1];

/**
 * Starts from undefined so that the reducer's default parameter supplies the initial state; each
 * action then works on the result of the one before.
 */
const chosen = (...actions: Action[]) =>
  actions.reduce<ReturnType<typeof preorderReducer> | undefined>(preorderReducer, undefined)
    ?.chosenTime;

const NOON = '2026-01-05 12:00';
const EVENING = '2026-01-05 18:30';
const at = (slot: string | null, isShown: boolean, storeId = 7) => ({ storeId, slot, isShown });

test('the controls follow the chosen time only once they name one of its takeaway', () => {
  const storeID = 7;
  const shown = setUIPreorderSlotAction({ slot: NOON, storeID });
  const asap = setUIPreorderSlotAction({ slot: null, storeID });
  const choose = (slot: string | null, id = storeID) => setUserSelelctedPreorderSlot(slot, id);
  // Nothing was shown before, so the time is held but the controls don't name it.
  expect(chosen(choose(NOON))).toEqual(at(NOON, false));
  expect(chosen(shown, choose(EVENING))).toEqual(at(EVENING, true));
  // Going from a shown noon to null hides the choice, whereas the next case stays shown because
  // the held slot was null already.
  expect(chosen(shown, choose(null))).toEqual(at(null, false));
  expect(chosen(asap, choose(null))).toEqual(at(null, true));
  expect(chosen(asap, choose(NOON))).toEqual(at(NOON, true));
  // Takeaway 8 gets the time, but what was shown belonged to takeaway 7, so isShown starts again
  // at false.
  expect(chosen(shown, choose(EVENING, 8))).toEqual(at(EVENING, false, 8));
  const fromAFP = setUIPreorderSlotAction({ slot: null, storeID, fromAFP: true });
  expect(chosen(fromAFP)).toEqual(at(null, false));
});

test('a chosen time goes with whoever has chosen it', () => {
  const choice = setUIPreorderSlotAction({ slot: EVENING, storeID: 7 });
  expect(chosen(choice, setLogoutAction())).toBeNull();
});

// The same reset is run with and without the list of keys, to prove that the list is what saves
// the time.
test("the app's switches arrive late and leave a chosen time alone", () => {
  const choice = setUIPreorderSlotAction({ slot: EVENING, storeID: 7 });
  expect(chosen(choice, resetPreorder(KEYS_TO_RETAIN_ON_RESET))).toEqual(at(EVENING, true));
  expect(chosen(choice, resetPreorder())).toBeNull();
});
