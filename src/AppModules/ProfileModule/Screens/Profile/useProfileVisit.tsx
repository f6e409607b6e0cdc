/*
 * Ties the form to the screen it stands on: what is loaded on opening, how the form is left, what
 * focus and blur do, and the header's tick on narrow screens. The hooks keep little themselves and
 * work on the form handle, the params and the navigation object they are given. Leaving starts
 * with back(), which either goes at once or sets isAsking; stay() or discard() then settles the
 * question. Callbacks that outlive a render are effect events, so they see the latest form without
 * being registered again.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { autoPresentQCAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { setPBLOrderProcessing } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { logBackPress, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  handleNavigation,
  handleSafeGoBack,
  dispatch as navigate,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { isArrayNonEmpty, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import {
  getProfileAction,
  type ProfileParams,
  resetProfileProgress,
  resetProfiletoLiveDataAction,
  updateProfileAPIStatusAction,
} from '../../ProfileActions';
import { VIEW_ID } from '../../ProfileViewIds';
import type { ProfileFormHandle } from './useProfileForm';

export type ProfileNavigation = ScreenProps<'profile' | 'profile_modal' | 'account'>['navigation'];

const SCREEN = ANALYTICS_SCREENS.PROFILE;

/** The screen part of the form's test ids: one of its own while an order waits for the details. */
export const screenNameOf = ({ isUpdateProfile }: ProfileParams): string =>
  (isUpdateProfile ? SCREEN_OPTIONS.UPDATE_PROFILE : SCREEN_OPTIONS.PROFILE).route_name;

/** What opening the form asks for, wherever it stands. */
export function useProfileOpening(isSignedIn: boolean) {
  // The store itself is taken, not a selector, because the state is needed once at opening and
  // shouldn't cause renders later.
  const store = useAppStore();
  const open = useEffectEvent(() => {
    if (isSignedIn) {
      store.dispatch(resetProfileProgress());
      store.dispatch(updateProfileAPIStatusAction(false));
      store.dispatch(getProfileAction());
    }
    // Read right after the dispatches without waiting for them, so account data that a later
    // response brings doesn't open the dialog from here.
    const { encodedAccount, associated_accounts, mergeAccountInitated } =
      store.getState().profileState;
    // The merge dialog needs an encoded account, at least one associated account, and a merge that
    // hasn't been started yet. It may open for guests as well, since this stands outside the
    // sign-in condition.
    if (
      isNonEmptyString(encodedAccount) &&
      isArrayNonEmpty(associated_accounts) &&
      !mergeAccountInitated
    )
      handleNavigation('merge_account_modal');
    logScreen(SCREEN);
  });
  // The empty list makes this run on mounting only: someone who signs in while the form is open
  // doesn't set off the loading again.
  useEffect(() => open(), []);
}

/** The ways out of the form, which ask before changes get lost. */
export function useProfileLeave(
  form: ProfileFormHandle,
  params: ProfileParams,
  navigation: ProfileNavigation,
  isModal: boolean,
) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const [isAsking, setIsAsking] = useState(false);

  function leave() {
    // A reorder goes back to the first screen of the stack, any other visit takes a single step
    // back.
    if (params.isFromReOrder) navigate(StackActions.popToTop());
    else handleSafeGoBack(navigation);
    if (params.isUpdateProfile && !form.values.phone) showErrorMessage(texts.PHONE_NUMBER_UPDATE);
    dispatch(autoPresentQCAction(false));
  }
  return {
    isAsking,
    stay: () => setIsAsking(false),
    back() {
      Keyboard.dismiss();
      logBackPress(SCREEN);
      if (params.isFromPayByLink) dispatch(setPBLOrderProcessing(false));
      // A modal closes without asking, even with changes. Elsewhere a changed form stops here, and
      // nothing is reset or left until the user has answered.
      if (!isModal && form.isChanged) {
        setIsAsking(true);
        return;
      }
      dispatch(resetProfiletoLiveDataAction());
      leave();
    },
    discard() {
      setIsAsking(false);
      // The edits live in the form's own state and not in the store, so the dispatch below
      // wouldn't remove them. On a page that stays mounted they would show up again.
      form.reset();
      dispatch(resetProfiletoLiveDataAction());
      if (params.isUpdateProfile) showErrorMessage(texts.PHONE_NUMBER_UPDATE);
      leave();
    },
  };
}

/** The keyboard goes with the page, and who lacks a phone number hears why he is here. */
export function useProfileFocus(
  form: ProfileFormHandle,
  params: ProfileParams,
  navigation: ProfileNavigation,
) {
  const texts = useTexts();
  const tell = useEffectEvent(() => {
    // A missing param counts as no. The stored profile is asked and not the field, so a number
    // that is typed but unsaved doesn't silence the message.
    if (params.showUpdatePhoneNumber === true && !form.profile?.phone)
      showErrorMessage(texts.UPDATE_PHONE_NUMBER_CONTENT);
  });
  useEffect(() => {
    tell();
    const listeners = [
      navigation.addListener('focus', () => tell()),
      navigation.addListener('blur', () => Keyboard.dismiss()),
    ];
    // addListener returns the function that removes the listener, so cleaning up means calling
    // each of them.
    return () => {
      for (const stop of listeners) stop();
    };
  }, [navigation]);
}

/**
 * On phones a user saves with a tick in the header, which shows once there is something to save.
 * Android's back key leaves as the header's does: what was typed must not get lost without a word.
 */
export function useHeaderTick(
  { isChanged, isSignedIn }: ProfileFormHandle,
  screenName: string,
  isNarrow: boolean,
  navigation: ProfileNavigation,
  actions: { readonly save: () => void; readonly back: () => void },
) {
  const texts = useTexts();
  // Both actions are new functions on each render. As effect events they stay out of the
  // dependency lists below, and a press still runs the latest version, with the latest typed
  // values.
  const save = useEffectEvent(actions.save);
  const back = useEffectEvent(actions.back);
  // Guests and wide layouts get neither the tick nor the handling of the back key from here.
  const isHere = isNarrow && isSignedIn;
  useEffect(() => {
    if (!isHere) return;
    const headerRight = () =>
      isChanged ? (
        <K3VIcon
          icon={FONT_ICON.TICK}
          size={25}
          screenName={screenName}
          id={VIEW_ID.TICK_ICON}
          aria-label={texts.SAVE}
          style={{ marginRight: 16 }}
          onPress={() => save()}
        />
      ) : null;
    // The header keeps the function it was given, with the isChanged of that moment. That is why
    // isChanged is a dependency: the options must be set again for the tick to come or go.
    navigation.setOptions({ headerRight, onBackPress: () => back() });
  }, [isHere, isChanged, screenName, navigation, texts]);
  useEffect(() => {
    if (!isHere) return;
    // The screen can stay mounted beneath another one. False leaves the key to whoever is in
    // front; true marks it as handled, so that the usual step back doesn't follow as well.
    return onHardwareBack(() => {
      if (!navigation.isFocused()) return false;
      back();
      return true;
    });
  }, [isHere, navigation]);
}
