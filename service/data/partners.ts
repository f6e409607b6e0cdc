import { pictureUrl } from './pictureUrls.ts';
import { STORES, slugOf } from './stores.ts';

/** The one account that the partner's takeaways take. */
export const PARTNER_ACCOUNT = { username: 'partner@cratewise.test', password: 'Partner4Two' };

/** What the partner has on file for a takeaway. */
export type OnFile = 'valid' | 'refused' | 'nothing';

const PARTNERS: Readonly<Record<string, OnFile>> = {
  'Strensall Tandoori': 'valid',
  'Cluck & Crumb': 'refused',
  'Olive Tree Souvlaki': 'nothing',
};

/** The takeaways at which a customer first signs in to the partner, by their ids. */
export const ON_FILE: ReadonlyMap<number, OnFile> = new Map(
  STORES.flatMap(({ id, name }) => {
    const onFile = PARTNERS[name];
    return onFile ? [[id, onFile] as const] : [];
  }),
);

/** The same as the apps get them. */
export const PARTNER_STORES = STORES.filter(({ id }) => ON_FILE.has(id)).map(({ id, name }) => ({
  key: slugOf(name),
  name,
  image: pictureUrl('brand', slugOf(name)),
  storeId: id,
}));
