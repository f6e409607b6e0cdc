// biome-ignore-all lint/style/noRestrictedImports: this is the door that gives them their types
import { put as putAny, type SagaGenerator, select as selectAny } from 'typed-redux-saga';
import type { AppAction } from '#/App/allActions';
import type { RootState } from '#/App/rootReducer';

/** Dispatches from a workflow. */
export const put: (action: AppAction) => SagaGenerator<unknown> = putAny;

interface Select {
  (): SagaGenerator<RootState>;
  <Parameters extends readonly unknown[], Value>(
    selector: (state: RootState, ...parameters: Parameters) => Value,
    ...parameters: Parameters
  ): SagaGenerator<Value>;
}

/** Reads the state in a workflow: all of it, or what a selector makes of it. */
export const select: Select = selectAny;
