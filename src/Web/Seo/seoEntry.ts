import type { SeoEntry } from '#/K3VBaseModule/AppState/StoreModels';
import { textOrNothing } from '#/K3VBaseModule/Utils/Guards';
import { recordOf } from '#/K3VBaseModule/Utils/records';

/** The tables of a configuration hold other things than texts too. */
export function asEntry(value: unknown): SeoEntry | undefined {
  const { title, description, keywords } = recordOf(value);
  const entry = {
    title: textOrNothing(title),
    description: textOrNothing(description),
    keywords: textOrNothing(keywords),
  };
  return Object.values(entry).some(Boolean) ? entry : undefined;
}
