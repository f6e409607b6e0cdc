import { formatCategoryName } from '#/AppModules/MenuModule/Utils/menuLinks';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

interface MenuParams {
  readonly slug_name?: Text;
  readonly town?: Text;
  readonly storeID?: LooseNumber | Missing;
  readonly storeConfig?: StoreConfiguration | null;
}

/** Whether a route's parameters name the takeaway whose configuration is held. */
export function checkIfSameMenuParamsReceivedForStore(
  held: StoreConfiguration | Missing,
  params: MenuParams | Missing,
): boolean {
  if (!held) return false;
  const isSame = (field: 'slug_name' | 'town') =>
    formatCategoryName(params?.[field]) === formatCategoryName(held[field]);
  const isHeldId = (id: LooseNumber | Missing) => isValidString(id) && `${id}` === `${held.id}`;
  return (
    (isSame('slug_name') && isSame('town')) ||
    isHeldId(params?.storeID) ||
    isHeldId(params?.storeConfig?.id)
  );
}
