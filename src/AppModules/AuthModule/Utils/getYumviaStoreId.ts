/*
 * Finds the store id for consents: apps go through getStoreIDForConsent, the site reads its own
 * configuration first, and a default stands in when neither has one.
 */
import type { RootState } from '#/App/rootReducer';
import { DEFAULT_STORE_ID } from '#/K3VBaseModule/Config/Environments';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectEnvConfig, selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getStoreIDForConsent } from './getStoreIDForConsent';

function brandStoreId(state: RootState) {
  const country = selectS3Response(state);
  if (!isWeb()) return getStoreIDForConsent(country, selectEnvConfig(state));
  const legacyId = selectInitialConfigWeb(state)?.franchise?.legacyStoreId;
  // A zero or empty legacy id also falls through: 0 with a store_id of 41 gives "41".
  const id = legacyId || country?.config?.franchise?.store_id;
  return id ? String(id) : undefined;
}

/** A selector: the store under which the marketplace's and a brand's consents stand. */
export const getYumviaStoreId = (state: RootState) =>
  brandStoreId(state) ?? DEFAULT_STORE_ID.YUMVIA_LIVE;
