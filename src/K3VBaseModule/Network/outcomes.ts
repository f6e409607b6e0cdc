import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { isRecord } from '#/K3VBaseModule/Utils/records';

/** "SUCCESS" is "success". */
export const withPlainOutcome = (answer: unknown): unknown =>
  isRecord(answer) && typeof answer.outcome === 'string'
    ? { ...answer, outcome: answer.outcome.toLowerCase() }
    : answer;

/**
 * The back end says no by a status, or with status 200 and an outcome other than "success". What asks for
 * something more is no refusal: a bank's page, a CVV, dishes that have sold out; nor is a basket.
 */
export function refusesInWords(answer: unknown): boolean {
  if (!isRecord(answer) || !isNonEmptyString(answer.outcome)) return false;
  const { outcome, message, error, errors, url, basket } = answer;
  if (outcome === Constants.SUCCESS || outcome === Constants.CHALLENGED) return false;
  if (url || basket || isRecord(message)) return false;
  return outcome === Constants.FAILED || Boolean(message || error || errors);
}
