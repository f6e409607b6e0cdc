import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';

export const CUSTOMER_STATUS = { BANNED: 'BANNED', ACTIVE: 'ACTIVE' } as const;

/** The guest service refuses with one message for each wrong field. */
function listedIn(failure: unknown): string {
  const messages: unknown = isApiError(failure) ? failure.message : undefined;
  const texts = safeArray(messages).map((entry) => valueAt(entry, ['message']));
  return texts.filter((text) => typeof text === 'string').join('\n');
}

/** Says why somebody can't order as a guest, and answers it for analytics. */
export function showGuestFailure(failure: unknown): unknown {
  const reason = listedIn(failure) || failure;
  showFailedPress(reason);
  return reason;
}
