import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import type { ApiError } from '#/K3VBaseModule/Network/NetworkModels';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';

/** An answer without its mark of success is a refusal; it may say why. */
export function refusalOf(answer: unknown): ApiError {
  const message = valueAt(answer, ['message']);
  return isNonEmptyString(message) ? { ...unreadableAnswer(), message } : unreadableAnswer();
}
