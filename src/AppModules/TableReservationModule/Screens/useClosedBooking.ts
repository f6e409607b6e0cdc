/*
 * Reads from the store config whether bookings are taken, and if not, shows a message and replaces
 * the screen with the menu shortly after. The effect runs on mount and again when the flag
 * changes, and its cleanup cancels a departure that is still waiting.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';

const LEAVES_AFTER_MS = 60;

/** A takeaway that takes no bookings leads to its menu. Tells whether it takes any. */
export function useClosedBooking(): boolean {
  const texts = useTexts();
  const isWide = useIsWide();
  const { getState } = useAppStore();
  const isOpen = useAppSelector((state) =>
    boolValue(selectStoreConfigResponse(state)?.booking_page),
  );

  const leave = useEffectEvent(() => {
    const params = { isFromReOrder: false, isFromRecentTakeAway: false };
    // The narrow layout reaches the menu as a screen nested in takeaway_list_screen, so the same
    // params go one level deeper.
    if (isWide) handleReplace('menu_screen', params);
    else handleReplace('takeaway_list_screen', { screen: 'menu_screen', params });
  });
  const close = useEffectEvent(() => {
    // A config without an id also reads as closed, but it says nothing about a takeaway, so
    // neither message nor departure follows.
    if (isOpen || !selectStoreConfigResponse(getState())?.id) return undefined;
    showErrorMessage(texts.TABLE_BOOKING_CLOSED_MESSAGE);
    return setTimeout(() => leave(), LEAVES_AFTER_MS);
  });
  useEffect(() => {
    const timer = close();
    // When close returned undefined there is no timer, and clearTimeout ignores that.
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isOpen;
}
