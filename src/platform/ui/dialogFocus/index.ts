import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import type { IsBehindDialog, UseDialogFocus } from './types';

/** Phones keep the focus to the window in front. */
export const isBehindDialog: IsBehindDialog = () => false;

/** The screen reader's focus is kept by `aria-modal`. */
export const useDialogFocus: UseDialogFocus = (isDialog, onLeave) => {
  const isOnTop = useIsFocused() && isDialog;
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    if (!isOnTop) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      leave();
      return true;
    });
    return () => listener.remove();
  }, [isOnTop]);
  return null;
};
