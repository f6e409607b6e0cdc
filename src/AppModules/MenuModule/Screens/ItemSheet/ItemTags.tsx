import { useState } from 'react';
import { rootRoutes } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { SHEET } from './sheetItem';

/** On a takeaway's own site a dish has an address; not so a line of the basket that is edited. */
export function ItemTags({ itemName }: { readonly itemName?: string }) {
  const { town, name } = useAppSelector(selectStoreConfigResponse) ?? {};
  const [isOfMenu] = useState(() => rootRoutes().at(-2)?.name !== SCREEN_OPTIONS.BASKET.route_name);
  if (!isOfMenu) return null;
  return (
    <MetaTagsWeb
      page={SHEET}
      takeAwayTown={town}
      takeAwayName={name}
      itemName={itemName}
      isEnableNoArchive
    />
  );
}
