import { setLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import {
  resetPreorder,
  setUIPreorderSlotAction,
  setUserSelelctedPreorderSlot,
} from './PreorderActions';
import { KEYS_TO_RETAIN_ON_RESET } from './PreorderConstants';
import { preorderReducer } from './PreorderReducer';

type Action = Parameters<typeof preorderReducer>[1];

const slots = (...actions: Action[]) => {
  const state = actions.reduce<ReturnType<typeof preorderReducer> | undefined>(
    preorderReducer,
    undefined,
  );
  return [state?.userSelectedPreorderSlot, state?.uiPreorderSlot];
};

const NOON = '2026-01-05 12:00';
const EVENING = '2026-01-05 18:30';

test('the shown time follows the chosen one only once a time is shown', () => {
  const shown = setUIPreorderSlotAction({ slot: NOON });
  const asap = setUIPreorderSlotAction({ slot: null });
  expect(slots(setUserSelelctedPreorderSlot(NOON))).toEqual([NOON, null]);
  expect(slots(shown, setUserSelelctedPreorderSlot(EVENING))).toEqual([EVENING, EVENING]);
  expect(slots(shown, setUserSelelctedPreorderSlot(null))).toEqual([null, null]);
  expect(slots(asap, setUserSelelctedPreorderSlot(null))).toEqual([null, 'ASAP']);
  expect(slots(setUIPreorderSlotAction({ slot: null, fromAFP: true }))).toEqual([null, null]);
});

test('a chosen time goes with whoever has chosen it', () => {
  expect(slots(setUIPreorderSlotAction({ slot: EVENING }), setLogoutAction())).toEqual([
    null,
    null,
  ]);
});

test("the app's switches arrive late and leave a chosen time alone", () => {
  const shown = setUIPreorderSlotAction({ slot: EVENING });
  expect(slots(shown, resetPreorder(KEYS_TO_RETAIN_ON_RESET))).toEqual([EVENING, EVENING]);
  expect(slots(shown, resetPreorder())).toEqual([null, null]);
});
