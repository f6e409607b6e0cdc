import { isValidObject } from '#/K3VBaseModule/Utils/Guards';

/** Only a record counts: an error page of a gateway comes as text, with status 200. */
export const usableRecord = <Answer>(answer: Answer | null | undefined): Answer | undefined =>
  isValidObject(answer) && !Array.isArray(answer) ? answer : undefined;
