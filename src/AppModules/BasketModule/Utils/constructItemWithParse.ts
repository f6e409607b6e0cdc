import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isRecord } from '#/K3VBaseModule/Utils/records';

/** A record that may come as JSON; empty when it can't be read. */
export function constructItemWithParse(given: unknown): ServerRecord {
  try {
    const value: unknown = typeof given === 'string' ? JSON.parse(given) : given;
    return isRecord(value) ? value : {};
  } catch {
    return {};
  }
}
