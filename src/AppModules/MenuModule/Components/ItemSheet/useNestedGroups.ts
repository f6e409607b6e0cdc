/*
 * Builds the groups under an add-on and turns presses on their rows into changes of the store's
 * nestedAddons. The bare groups are built once per request, and the recorded choices are laid over
 * them whenever the list changes. An effect records what nestedGroupsNow reports as missing, while
 * a press goes through tapAddOn and then add-on by add-on through keep. Effect and handlers read
 * the list from the store at that moment, because a dispatch just before may have changed it since
 * the last drawing.
 */
import { useEffect, useMemo } from 'react';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectStoreV3_5Status,
  selectStoreV3Status,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import type { AddOnOption } from '../../AddOnModels';
import {
  addNestedAddonDataAction,
  removeNestedAddonDataAction,
  updateNestedAddonDataAction,
  updateNestedAddonQtyDataAction,
} from '../../MenuActions';
import { selectMenuAddOnGroupResponse, selectMenuAddonsLoadingResponse } from '../../MenuSelectors';
import { isNo } from '../../Utils/AddOns/addOnKinds';
import {
  createNestedRecord,
  type NestedPlace,
  nestedGroupsNow,
  nestedGroupsOf,
  nestedPath,
} from '../../Utils/AddOns/nestedAddOns';
import { exceedsMaximum, tapAddOn } from '../../Utils/AddOns/taps';
import type { Direction } from './QuantityStepper';
import { showSheetWarning } from './showSheetWarning';

/**
 * The groups that open under an add-on. What is chosen in them lies in the store alone: there the
 * item sheet finds it, and there it outlives a row that is scrolled away.
 */
export function useNestedGroups(
  { selections, next_moves, modifier }: AddOnOption,
  { itemId, parentId, level }: NestedPlace,
) {
  const store = useAppStore();
  const texts = useTexts();
  const catalogue = useAppSelector(selectMenuAddOnGroupResponse);
  const isLoading = useAppSelector(selectMenuAddonsLoadingResponse);
  const v3Status = useAppSelector(selectStoreV3Status);
  const isV3_5Enabled = useAppSelector(selectStoreV3_5Status);
  const nestedAddons = useAppSelector((state) => state.menuState.nestedAddons);

  // The recorded choices are left out on purpose: the effect below runs for each new request, and
  // with them in it, a choice or an emptied list would set it off.
  const request = useMemo(() => {
    // No groups until the catalogue has loaded. Its arrival makes a new request, and with it the
    // effect runs again.
    const built = catalogue && !isLoading ? nestedGroupsOf({ selections, next_moves }) : [];
    return { built, itemDetail: { modifier }, itemId, parentId, level, isV3_5Enabled };
  }, [
    catalogue,
    isLoading,
    selections,
    next_moves,
    modifier,
    itemId,
    parentId,
    level,
    isV3_5Enabled,
  ]);
  const { groups } = useMemo(
    () => nestedGroupsNow({ ...request, nestedAddons }),
    [request, nestedAddons],
  );

  // Only when groups open: a closing sheet empties the list, and nothing may fill it again.
  useEffect(() => {
    const { nestedAddons: stored } = store.getState().menuState;
    for (const record of nestedGroupsNow({ ...request, nestedAddons: stored }).missing)
      store.dispatch(addNestedAddonDataAction(record));
  }, [request, store]);

  // Brings the record of one add-on in line with its state after a tap. One that is neither
  // selected nor recorded is passed over.
  function keep(addOn: AddOnOption, categoryIndex: number) {
    const path = nestedPath(parentId, addOn);
    // Read again for every add-on: a removal goes by place in the list, and the add-on before this
    // one may have shifted the places.
    const { nestedAddons: stored } = store.getState().menuState;
    const at = stored.findIndex(({ id }) => id === path);
    const record = stored[at];
    const { modifier: oldModifier, position } = record?.selectedAddonItem ?? {};
    // What was chosen under it goes with it.
    const isLeftOut = isNo(addOn.modifier) && !isNo(oldModifier);
    // Without a record the place is -1, so the check for one also keeps that from being
    // dispatched.
    if (record && (!addOn.isSelected || isLeftOut)) store.dispatch(removeNestedAddonDataAction(at));
    if (!addOn.isSelected) return;
    // An add-on just turned to 'No' has lost its record in the step above and needs a new one. The
    // updates below would find nothing to change.
    if (!record || isLeftOut) {
      store.dispatch(addNestedAddonDataAction(createNestedRecord(addOn, categoryIndex, request)));
      return;
    }
    if (addOn.modifier !== oldModifier || addOn.position !== position)
      store.dispatch(updateNestedAddonDataAction(path, addOn));
    // The add-on's quantity is made a number first, since '2' against 2 would count as a change.
    if (Number(addOn.quantity) !== record.quantity)
      store.dispatch(updateNestedAddonQtyDataAction(path, Number(addOn.quantity)));
  }

  const onPress = useSteady((tapped: AddOnOption) => {
    const group = groups[tapped.categoryIndex ?? 0];
    if (!group) return;
    const next = tapAddOn(group, tapped, v3Status);
    // Over the maximum the whole result is dropped, so the group stays as it was before the tap.
    if (exceedsMaximum(next))
      showSheetWarning(texts.formatString(texts.MAXIMUM_VALID_ADDONS, Number(group.maximum)));
    else for (const addOn of next.data) keep(addOn, group.categoryIndex);
    makeHapticFeedback(
      selectCountryBaseFeatureGateSelector(store.getState()),
      HapticFrom.ADDON_ADDED,
    );
  });
  // The quantity is already the new one, so the direction isn't needed.
  const onQuantity = useSteady((quantity: number, _: Direction, addOn: AddOnOption) => {
    store.dispatch(updateNestedAddonQtyDataAction(nestedPath(parentId, addOn), quantity));
  });
  return { groups, onPress, onQuantity };
}
