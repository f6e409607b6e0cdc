import { ADD_BUTTON_CONSTANT } from '#/AppModules/BasketModule/BasketConstants';
import {
  addOrRemoveItemToBasketAction,
  repeatAddOnAction,
} from '#/AppModules/BasketModule/BasketLineActions';
import {
  selectAddOnModalVisibility,
  selectRepeatAddon,
  selectResourceIDsOfBasket,
} from '#/AppModules/BasketModule/BasketSelectors';
import { getDataForRepeatAddOn } from '#/AppModules/BasketModule/Utils/cartEntries';
import { isBOGOItem } from '#/AppModules/BasketModule/Utils/offerCodes';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { isArrayNonEmpty, isValidElement, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { REPEAT_ADD_ON } from '../../MenuConstants';
import { constructAddOnCategoryObject } from '../../Utils/AddOns/sections';
import { RepeatAddOnWidget } from './RepeatAddOnWidget';

const logPress = (event: string) => logEvent(ANALYTICS_SCREENS.REPEAT_ADD_ON_WIDGET, event);

/** Stands wherever an item may be added again; shows when the basket's record says so. */
export function RepeatAddOnContainer() {
  const store = useAppStore();
  const isVisible = useAppSelector(selectAddOnModalVisibility);
  const repeat = useAppSelector(selectRepeatAddon);
  const references = safeArray(useAppSelector(selectResourceIDsOfBasket));
  const { selectedID, quantity = 0, addOnCatID, reOrderMenuItem } = repeat ?? {};
  const pastAddOns = safeArray(repeat?.reOrderAddons);
  if (!isValidElement(selectedID)) return null;

  const isReorder = reOrderMenuItem && isArrayNonEmpty(pastAddOns);
  const { item, addOns } = isReorder
    ? { item: reOrderMenuItem, addOns: pastAddOns }
    : (getDataForRepeatAddOn(references, selectedID) ?? {});
  if (!item || !addOns) return null;

  /** Without add-ons, the last line of a plain item grows in place of a new one. */
  function addOnsToSend() {
    const isNew = isArrayNonEmpty(pastAddOns) && !getDataForRepeatAddOn(references, selectedID);
    return isNew || isBOGOItem(item?.offer) ? addOns : undefined;
  }
  const close = () => store.dispatch(repeatAddOnAction(false));

  function repeatLast() {
    close();
    store.dispatch(
      addOrRemoveItemToBasketAction(
        selectedID ?? undefined,
        quantity,
        ADD_BUTTON_CONSTANT.ADD,
        item ?? {},
        false,
        addOnsToSend(),
        REPEAT_ADD_ON.REPEAT,
      ),
    );
    logPress(ANALYTICS_EVENTS.REPEAT_LAST_BUTTON);
    makeHapticFeedback(
      selectCountryBaseFeatureGateSelector(store.getState()),
      HapticFrom.ITEM_ADDED,
    );
  }
  function chooseAgain() {
    const groupId = (item && 'item_addon_cat' in item && item.item_addon_cat) || addOnCatID;
    if (constructAddOnCategoryObject(groupId)) close();
    logPress(ANALYTICS_EVENTS.NEW_ADD_ON_BUTTON);
  }
  return (
    <RepeatAddOnWidget
      isVisible={isVisible}
      itemName={item.name}
      addOns={addOns}
      onRepeat={repeatLast}
      onChooseAgain={chooseAgain}
      onClose={close}
    />
  );
}
