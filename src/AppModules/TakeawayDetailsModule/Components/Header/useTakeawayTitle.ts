import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl, slugToReadableName } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getPrerenderData } from '#/K3VBaseModule/Utils/WebPage';

interface Place {
  readonly town?: Text;
  readonly slug_name?: Text;
}

/** The takeaway that the server drew into the page, as long as the page still shows that one. */
function prerenderedStore({ slug_name }: Place): StoreConfiguration | Missing {
  try {
    const { storeData } = getPrerenderData({ skipHostValidation: true });
    const isShown = isCustomerApp() || seoFriendlyUrl(storeData?.slug_name) === slug_name;
    return isShown ? storeData : null;
  } catch {
    return null;
  }
}

/** Name and town, known from the page or its address before the takeaway itself has come. */
export function useTakeawayTitle(store: StoreConfiguration | Missing) {
  const route: Place = useContext(NavigationRouteContext)?.params ?? {};
  const heldTown = useAppSelector((state) => selectStoreConfigResponse(state)?.town);
  const rendered = store?.name && heldTown ? null : prerenderedStore(route);
  const first = (...choices: readonly Text[]) => choices.find(isValidString) ?? '';
  return {
    name: first(store?.name, rendered?.name, slugToReadableName(route.slug_name)),
    town: first(heldTown, rendered?.town, slugToReadableName(route.town)),
  };
}
