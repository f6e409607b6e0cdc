import type { SeoEntry } from '#/K3VBaseModule/AppState/StoreModels';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { recordOf } from '#/K3VBaseModule/Utils/records';

const textOf = (value: unknown) => (isNonEmptyString(value) ? value : undefined);

/** The tables of a configuration hold other things than texts too. */
export function asEntry(value: unknown): SeoEntry | undefined {
  const { title, description, keywords } = recordOf(value);
  const entry = {
    title: textOf(title),
    description: textOf(description),
    keywords: textOf(keywords),
  };
  return Object.values(entry).some(Boolean) ? entry : undefined;
}
