import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isArrayNonEmpty,
  isMoreZero,
  isNonEmptyString,
  isSameString,
  isValidString,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroup, AddOnOption, CatalogueAddOn } from '../../AddOnModels';
import {
  ADD_ON_TYPE,
  ENABLED,
  MODIFIER_ADD_ON,
  MODIFIER_ADD_ON_ARRAY,
  PRESELECTED_ADDON,
} from '../../MenuConstants';

/** As `selectStoreV3Status` tells it. */
export type V3Status = Text | boolean;
export type Limit = LooseNumber | Missing;

export const isV3 = (status: V3Status): boolean => status === ENABLED;

/** A link to no group is missing, empty or 0. */
export const isGroupLink = (link: LooseNumber | Missing): link is LooseNumber =>
  isValidString(link) && Number(link) !== 0;

interface WithGroups {
  readonly item_addon_cat?: LooseNumber | null;
  readonly next_moves?: readonly unknown[] | null;
  readonly selections?: readonly unknown[] | null;
}

/** Whether there is something to choose for a menu item, in any version of the menu. */
export const hasAddOn = (item: WithGroups | Missing): boolean =>
  isGroupLink(item?.item_addon_cat) ||
  isArrayNonEmpty(item?.next_moves) ||
  isArrayNonEmpty(item?.selections);

export const isAddonNameExistInModifierList = (name: Text): boolean =>
  MODIFIER_ADD_ON_ARRAY.some((modifier) => isSameString(modifier, name));

export const isNo = (modifier: Text): boolean => isSameString(modifier, MODIFIER_ADD_ON.NO);

export const isRadio = (addOn: CatalogueAddOn | Missing): boolean =>
  addOn?.type === ADD_ON_TYPE.RADIO;

export const isAddonPreselected = (addOn: CatalogueAddOn | Missing): boolean =>
  addOn?.preselected === PRESELECTED_ADDON.YES;

export const isQuantityModifier = (addOn: AddOnOption | Missing): boolean =>
  Boolean(addOn?.isSelected);

/** The quantity with which an add-on starts, and below which it can't go. */
export const floorOf = ({ minimum }: CatalogueAddOn): number =>
  isMoreZero(minimum) ? safeIntValue(minimum) : 1;

export const isRadioToMultiV3_5 = (maximum: Limit): boolean => Number(maximum) > 1;

export const isMultiToRadioV3_5 = (minimum: Limit, maximum: Limit): boolean =>
  Number(minimum) === 1 && Number(maximum) === 1;

/** How an add-on behaves: its group's limits hold over its own type. */
export function getAddonsTypeV3_5({
  addonType,
  minimum,
  maximum,
}: {
  readonly addonType?: Text;
  readonly minimum?: Limit;
  readonly maximum?: Limit;
}) {
  if (!isNonEmptyString(addonType)) return ADD_ON_TYPE.MULTI;
  const isSingle =
    addonType === ADD_ON_TYPE.RADIO
      ? !isRadioToMultiV3_5(maximum)
      : isMultiToRadioV3_5(minimum, maximum);
  return isSingle ? ADD_ON_TYPE.RADIO : ADD_ON_TYPE.MULTI;
}

/** The same for versions 2 and 3; in version 2 a radio add-on stays one whatever the limits. */
export const getAddonsType = (addonType: Text, group: AddOnGroup, v3Status: V3Status) =>
  addonType === ADD_ON_TYPE.RADIO && !isV3(v3Status)
    ? ADD_ON_TYPE.RADIO
    : getAddonsTypeV3_5({ addonType, minimum: group.minimum, maximum: group.maximum });
