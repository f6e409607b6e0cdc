import { useRef, useState } from 'react';
import { resetBasket } from '#/AppModules/BasketModule/BasketActions';
import {
  selectGroupOrderStatus,
  selectGroupOrderStoreId,
} from '#/AppModules/BasketModule/BasketGroupSelectors';
import { setLegalAgeConsent } from '#/AppModules/BasketModule/BasketLineActions';
import { selectBasketViewItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isBasketFreeze } from '#/AppModules/BasketModule/Utils/basketStatus';
import { isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { getOfferMessage } from '#/AppModules/BasketModule/Utils/offers';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  FAILED_PRESS_MS,
  showFailedPress,
  showInfoMessage,
} from '#/K3VBaseModule/Messages/FlashMessages';
import { handleGoBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import { showSheetWarning } from '../../Components/ItemSheet/showSheetWarning';
import { loadMissingAddonsAction } from '../../MenuActions';
import { hasAddOn } from '../../Utils/AddOns/addOnKinds';
import { rememberChoice } from '../../Utils/unsentDish';
import { addToBasket, makeRoom, type SheetOrder, selectHasOtherBasket } from './addToBasket';
import { findLack, findNestedLack, isAgeRestricted } from './checkChoice';
import type { AddOnChoice } from './useAddOnChoice';

interface AddPress {
  readonly order: SheetOrder;
  readonly choice: AddOnChoice;
  readonly isClosed: boolean;
  readonly isUnavailable: boolean;
  /** The basket holds as many as it may: the press only closes the sheet. */
  readonly isAtMaximum: boolean;
  readonly close: () => void;
  readonly pointAtGroup: (index: number) => void;
}

/** The press that puts the item into the basket, and all that may stand in its way. */
export function useAddPress(sheet: AddPress) {
  const { order, choice } = sheet;
  const { item, params, quantity, inCart, chosen } = order;
  const isEditing = params.isFromBasketScreen ?? false;
  const store = useAppStore();
  const texts = useTexts();
  const [isPromptOpen, setIsPromptOpen] = useState(false);
  // The sheet stays for a moment while it closes, and a second press must not add again.
  const isDone = useRef(false);

  const vibrate = (source: 'add_on_not_selected' | 'item_added') =>
    makeHapticFeedback(selectCountryBaseFeatureGateResponse(store.getState()), source);

  /** Whether something keeps the item out of the basket; it has been said what. */
  function isRefused(): boolean {
    if (!getNetworkStatus(store.getState())) {
      showFailedPress();
      return true;
    }
    if (sheet.isClosed) {
      showSheetWarning(sheet.isUnavailable ? texts.ITEM_NOT_AVAILABLE : texts.TAKEAWAY_CLOSED_NOW);
      return true;
    }
    if (choice.lacksCatalogue) {
      // What the dish demands isn't known: it would reach the kitchen without it.
      showFailedPress();
      store.dispatch(loadMissingAddonsAction());
      return true;
    }
    if (isEditing || choice.isLoading) return choice.isLoading;
    const { sections, v3Status } = choice;
    const lack = findLack(sections, v3Status) ?? findNestedLack(sections, chosen, v3Status);
    if (lack === undefined) return false;
    sheet.pointAtGroup(lack);
    vibrate(HapticFrom.ADD_ON_NOT_SELECTED);
    return true;
  }

  function asksForAge(): boolean {
    if (!isAgeRestricted(item.allergen) || (isEditing && !params.isFromFreeItem)) return false;
    const state = store.getState();
    return !state.basketState.legalAgeConsent || selectHasOtherBasket(state);
  }

  /** `above`: how many screens lie over the sheet. */
  async function finish(above = 0) {
    if (isDone.current) return;
    isDone.current = true;
    const { built, sections, left } = choice;
    const nested = store.getState().menuState.nestedAddons;
    if (!isEditing)
      rememberChoice(item, { built, sections, left, nested, quantity, note: order.note });
    // A gift with choices closes the list of gifts too.
    const closesList = params.isFromFreeItem && !isEditing && hasAddOn(item);
    if (closesList) vibrate(HapticFrom.ITEM_ADDED);
    for (let more = above + (closesList ? 1 : 0); more > 0; more--) handleGoBack();
    sheet.close();
    if (isEditing && inCart > 0 && quantity === inCart) return;
    const change = isEditing ? '' : await makeRoom(store);
    // The answer about his age has gone with the basket that was there.
    if (above > 0) store.dispatch(setLegalAgeConsent(true));
    addToBasket(store, order);
    if (change) {
      showInfoMessage(change, null, true, undefined, FAILED_PRESS_MS);
      return;
    }
    const offer = isEditing || quantity % 2 === 1 ? '' : getOfferMessage(item, false, true);
    showInfoMessage(offer);
  }

  function proceed() {
    if (isDone.current || isRefused()) return;
    if (asksForAge()) handleNavigation('confirm_modal_modal', { onAccept: () => finish(1) });
    else finish();
  }

  function tellFrozen() {
    const state = store.getState();
    if (!selectGroupParticipant(state)) {
      showSheetWarning(texts.GO_BASKET_LOCK_MSG_1);
      return;
    }
    showFailedPress(texts.GO_BASKET_LOCK_MSG);
    const { town, slug_name } = selectStoreConfigResponse(state) ?? {};
    store.dispatch(resetBasket(true));
    handleNavigation('menu_screen', { slug_name, town: seoFriendlyUrl(town, true, town) });
  }

  function press(isConfirmed = false) {
    if (sheet.isAtMaximum && !isEditing) {
      sheet.close();
      return;
    }
    const state = store.getState();
    const isGroupHere =
      selectGroupOrdering(state) &&
      isSameStore(selectGroupOrderStoreId(state), selectStoreId(state));
    if (isGroupHere && isBasketFreeze(selectGroupOrderStatus(state))) {
      tellFrozen();
      return;
    }
    const endsGroup =
      isGroupHere &&
      !selectGroupParticipant(state) &&
      quantity === 0 &&
      selectBasketViewItems(state)?.length === 1;
    if (endsGroup && !isConfirmed) setIsPromptOpen(true);
    else proceed();
  }

  // The dialogs and the note needn't be drawn again for every choice.
  return {
    press: useSteady(() => press()),
    /** Sends the line again with another note. False: it couldn't be. */
    saveNote: useSteady((note: string) => {
      if (isRefused()) return false;
      addToBasket(store, order, note);
      return true;
    }),
    isPromptOpen,
    answerPrompt: useSteady((isAgreed: boolean) => {
      setIsPromptOpen(false);
      if (isAgreed) press(true);
    }),
  };
}
