import type { AppAction } from '#/App/allActions';
import type { RootState } from '#/App/rootReducer';
import { STORE_TYPE } from './StoreActions';

type Reduce = (state: RootState | undefined, action: AppAction) => RootState;

interface Step {
  readonly action: AppAction;
  readonly before: RootState;
  readonly after: RootState;
  isTakenBack?: boolean;
}

const changedSlices = ({ before, after }: Step) =>
  (Object.keys(after) as (keyof RootState)[]).filter((name) => before[name] !== after[name]);

/**
 * Lets `takeBackAction` undo actions, whatever their reducers did: the slices that they changed are
 * worked out again from all the other actions since. Those are remembered only while `isNeeded`.
 */
export function withTakeBack(reduce: Reduce, isNeeded: () => boolean): Reduce {
  let steps: Step[] = [];

  function forget() {
    if (!isNeeded()) steps = [];
  }

  function without(actions: readonly object[], state: RootState): RootState {
    let again = steps[0]?.before ?? state;
    for (const step of steps) {
      if (actions.includes(step.action)) step.isTakenBack = true;
      if (!step.isTakenBack) again = reduce(again, step.action);
    }
    const names = steps.filter((step) => step.isTakenBack).flatMap(changedSlices);
    return { ...state, ...Object.fromEntries(names.map((name) => [name, again[name]])) };
  }

  return (before, action) => {
    if (!before) return reduce(before, action);
    if (action.type === STORE_TYPE.TAKE_BACK) return without(action.actions, before);
    const after = reduce(before, action);
    steps.push({ action, before, after });
    // Not at once: the workflows see the action after the reducers, and may yet need it.
    Promise.resolve().then(forget);
    return after;
  };
}
