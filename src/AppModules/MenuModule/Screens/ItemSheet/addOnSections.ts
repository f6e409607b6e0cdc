import type { RootState } from '#/App/rootReducer';
import type { QuantityDirection } from '#/AppModules/BasketModule/BasketModels';
import {
  selectStoreV3_5Status,
  selectStoreV3Status,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isArrayNonEmpty, isSameId, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroupSection, AddOnOption, NestedAddonRecord } from '../../AddOnModels';
import { DEFAULT_MODIFIER } from '../../MenuConstants';
import { isNo, isV3, type V3Status } from '../../Utils/AddOns/addOnKinds';
import { checkIsRequiredLabel, isRadioAddonAvailable } from '../../Utils/AddOns/groupRules';
import { addOnOfRecord } from '../../Utils/AddOns/nestedAddOns';
import {
  constructAddOnsQuantity,
  constructAddOnsQuantityTotal,
} from '../../Utils/AddOns/quantities';
import {
  constructCompleteMenuAddOns,
  constructCompleteV3MenuAddOns,
  getUpdatedMenuAddonCategories,
  isAddonGroupAvailable,
} from '../../Utils/AddOns/sectionLists';
import { constructMenuV3_5 } from '../../Utils/AddOns/sections';
import { exceedsMaximum, getUpdatedSelectedAddons, tapAddOn } from '../../Utils/AddOns/taps';
import type { SheetItem } from './sheetItem';

export type Sections = readonly AddOnGroupSection[];

const replaced = (sections: Sections, next: AddOnGroupSection): Sections =>
  sections.map((section) => (section.categoryIndex === next.categoryIndex ? next : section));

/** A dish's groups in the takeaway's version of the menu, as they are before the first tap. */
export function buildSections(state: RootState, item: SheetItem): Sections {
  if (selectStoreV3_5Status(state))
    return constructMenuV3_5({ ...state.menuState, selections: item.selections });
  return isV3(selectStoreV3Status(state)) && item.next_moves
    ? constructCompleteV3MenuAddOns(item.next_moves)
    : constructCompleteMenuAddOns(item.item_addon_cat);
}

interface Tap {
  readonly addOn: AddOnOption;
  readonly v3Status: V3Status;
  /** One half of the dish, or the whole. */
  readonly position?: string;
  /** Groups that an earlier choice has taken off the sheet, as they were. */
  readonly left: Sections;
}

interface Tapped {
  readonly sections: Sections;
  readonly left: Sections;
  /** The group already holds as many as it can. */
  readonly isRefused: boolean;
  /** The place of the group that comes next. */
  readonly next?: number;
}

/** The groups after a tap on an add-on. */
export function tap(sections: Sections, { addOn, v3Status, position, left }: Tap): Tapped {
  const index = addOn.categoryIndex ?? 0;
  const section = sections[index];
  if (!section) return { sections, left, isRefused: false };
  const tapped = tapAddOn(section, addOn, v3Status, position);
  const isRefused = exceedsMaximum(tapped);
  const after = isRefused ? sections : replaced(sections, tapped);
  if (position !== undefined || !isRadioAddonAvailable(section))
    return { sections: after, left, isRefused };

  const chosen = getUpdatedSelectedAddons(after);
  const grown = isV3(v3Status)
    ? after
    : getUpdatedMenuAddonCategories(tapped, chosen, addOn, after, false, {}, left);
  // What opens under the add-on itself comes before the next group.
  const next = hasNestedGroups(addOn) || index + 1 >= grown.length ? undefined : index + 1;
  if (isRefused) return { sections, left, isRefused, next };
  const gone = [...after, ...left].filter(({ id }) => !isAddonGroupAvailable(id, grown));
  return { sections: grown, left: gone, isRefused, next };
}

const hasNestedGroups = ({ selections, next_moves }: AddOnOption): boolean =>
  isArrayNonEmpty(selections) || isArrayNonEmpty(next_moves);

/** The groups after a press on an add-on's quantity buttons. */
export function setQuantity(
  sections: Sections,
  addOn: AddOnOption,
  quantity: number,
  direction: QuantityDirection,
): Sections {
  const section = sections[addOn.categoryIndex ?? 0];
  if (!section) return sections;
  return replaced(sections, {
    ...section,
    data: constructAddOnsQuantity(section, addOn, direction, quantity),
    addOnQuantityTotal: constructAddOnsQuantityTotal(section, direction),
  });
}

/** The next tap in the group applies the modifier; a second press on its button takes it back. */
export const armModifier = (
  sections: Sections,
  section: AddOnGroupSection,
  name: string,
): Sections =>
  replaced(sections, {
    ...section,
    modifier: section.modifier === name ? DEFAULT_MODIFIER : name,
  });

/** What is chosen, in the groups and under their add-ons. */
export function chosenIn(sections: Sections, records: readonly NestedAddonRecord[]): AddOnOption[] {
  const own = getUpdatedSelectedAddons(sections);
  const isShown = ({ itemId }: NestedAddonRecord) =>
    own.some(({ id, modifier }) => isSameId(id, itemId) && !isNo(modifier));
  return [...own, ...records.filter(isShown).map(addOnOfRecord)];
}

/** The add-ons under which something is still held, though they aren't chosen any more. */
export const abandonedParents = (sections: Sections, records: readonly NestedAddonRecord[]) =>
  new Set(
    records
      .filter((record) => chosenIn(sections, [record]).every(({ nestedId }) => !nestedId))
      .flatMap(({ itemId }) => itemId ?? []),
  );

/** The cheapest add-on of the first group that demands one: a dish without a price costs that much. */
export function cheapestRequired(sections: Sections): AddOnOption | undefined {
  const section = sections.find(
    (one) =>
      (checkIsRequiredLabel(one.minimum) || isRadioAddonAvailable(one)) && one.data.some(hasPrice),
  );
  const [first, ...others] = section?.data.filter(hasPrice) ?? [];
  const cheapest = others.reduce(
    (least, one) => (least && priceOf(one) < priceOf(least) ? one : least),
    first,
  );
  return cheapest && { ...cheapest, isSelected: true, quantity: 1 };
}

const priceOf = ({ price }: AddOnOption) => safeFloatValue(price);
const hasPrice = ({ price }: AddOnOption) => !Number.isNaN(Number.parseFloat(String(price)));
