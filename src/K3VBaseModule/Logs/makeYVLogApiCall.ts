import type { GraphQlLog } from './getGraphQlQuery';

/** The service that took these records is gone: they are dropped here, at the one place to attach a new one. */
export function* makeYVLogApiCall(_record: { readonly graphqlQuery?: GraphQlLog }) {}
