/*
 * Keeps the references to the lines that the user may change in step with the basket.
 */
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { selectIsOwnLine } from '../BasketGroupSelectors';
import type { BasketLine, BasketRecord } from '../BasketModels';
import { updateResourceIdsAction } from '../BasketResultActions';
import { referenceTo } from '../Utils/lineReferences';

/** In a group, everybody changes only his own lines. */
export function* ownLines(lines: readonly BasketLine[]) {
  const isGroup = yield* select(selectGroupOrdering);
  // The filter's callback cannot yield, so the whole state is fetched beforehand.
  const state = yield* select();
  return lines.filter(({ customer_id }) => !isGroup || selectIsOwnLine(state, customer_id));
}

/**
 * A basket without lines stores an empty list, which clears the earlier references.
 */
export function* updateResourceIds({ item = [] }: BasketRecord) {
  const lines = yield* ownLines(item);
  yield* put(updateResourceIdsAction(lines.map((line) => referenceTo(line))));
}
