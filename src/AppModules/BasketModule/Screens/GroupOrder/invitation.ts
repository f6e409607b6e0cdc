/*
 * Answers two questions about a group order from the Redux state: which menu address an invitation
 * leads to, and whether the group at the shown takeaway is the user's own. Both selectors gather
 * their parts through other selectors, change nothing, and give undefined when there is no answer.
 */
import type { RootState } from '#/App/rootReducer';
import { getGroupOrderURL } from '#/AppModules/MenuModule/Utils/menuNavigation';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getHostBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { selectHasGroupOrderHere } from '#/YumviaApp/TakeawayListModule/Components/OrderType/toggleSelectors';
import { selectGroupOrderData } from '../../BasketGroupSelectors';

/** The menu to which the group's short link is to lead; nothing while the takeaway isn't known. */
export function selectMenuAddress(state: RootState): string | undefined {
  const storeConfig = selectStoreConfigResponse(state);
  const S3Response = selectS3Response(state);
  const host = getHostBasedOnURL(S3Response?.country?.id, selectEnvConfig(state));
  // The town is made fit for a URL only when there is one; the slug goes in as stored. A host that
  // can't be found is passed on as undefined.
  const address = getGroupOrderURL({
    town: storeConfig?.town && seoFriendlyUrl(storeConfig.town, false, true),
    slug_name: storeConfig?.slug_name,
    hostName: host ? host.franchise : undefined,
    S3Response,
    storeConfig,
  });
  // Turns null into undefined, so callers have one empty value to check.
  return address ?? undefined;
}

/** The group that the user has opened at the shown takeaway. */
export function selectOwnGroupHere(state: RootState) {
  const group = selectGroupOrderData(state);
  // Someone who joined another person's group is a participant and doesn't count as its owner,
  // even at the same takeaway.
  const isOwn = selectHasGroupOrderHere(state) && !selectGroupParticipant(state);
  // Data without a groupId counts as no group.
  return group?.groupId && isOwn ? group : undefined;
}
