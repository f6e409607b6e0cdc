import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { isRecord } from '#/K3VBaseModule/Utils/records';

function parsed(text: string) {
  try {
    const data: unknown = JSON.parse(text.replaceAll('&quot;', '"'));
    return isRecord(data) ? data : undefined;
  } catch {
    return undefined;
  }
}

/** What a provider's page adds to its token, such as the user's name; an empty record for anything else. */
export const readReturnData = (text = ''): Readonly<Record<string, unknown>> =>
  // The navigator has decoded it once.
  parsed(text) ?? parsed(decoded(text)) ?? {};
