/*
 * Holds and draws the two choices for offers by email and by SMS. A form calls usePromotionBoxes,
 * which takes the starting ticks from the store, and passes the result to PromotionBoxes. The form
 * thus keeps the state and can read emailChecked and smsChecked from it when it submits.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VCheckBox } from '#/K3VBaseModule/UI/CustomUI/K3VCheckBox/K3VCheckBox';
import { isEmailPromotionChecked, isSmsPromotionChecked } from '#/K3VBaseModule/Utils/Consents';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { AuthConstants, VIEW_ID } from '../AuthConstants';
import { useSignUpStyle } from '../Styles/useSignUpStyle';

/** The takeaway's own choice goes before the country's, if it has made both. */
function defaultsOf(state: RootState) {
  // Stays null outside a single takeaway's app, where the country's settings are the ones meant to
  // apply.
  const own = isCustomerApp() ? selectStoreConfigResponse(state) : null;
  // Both settings have to be valid strings. If the takeaway has set just the one for email, its
  // pair is passed over and both boxes follow the country's.
  const isOwn = [own?.opt_in_opt_out_email, own?.opt_in_opt_out_sms].every(isValidString);
  const chosen = isOwn ? own : selectS3Response(state)?.promotion_campaigns;
  return {
    emailChecked: isEmailPromotionChecked(chosen?.opt_in_opt_out_email),
    smsChecked: isSmsPromotionChecked(chosen?.opt_in_opt_out_sms),
  };
}

/** By which ways somebody wants to get offers. */
export function usePromotionBoxes() {
  const store = useAppStore();
  // Read once, when the form mounts, and without subscribing to the store. Settings that arrive
  // later don't overwrite what somebody has ticked, but they don't update the defaults either.
  const [boxes, setBoxes] = useState(() => defaultsOf(store.getState()));
  // Copies the boxes and flips one: from email true and SMS false, toggling smsChecked gives true
  // for both.
  const toggle = (box: keyof typeof boxes) => setBoxes({ ...boxes, [box]: !boxes[box] });
  return { ...boxes, toggle };
}

interface PromotionBoxesProps {
  readonly screenName: string;
  readonly boxes: ReturnType<typeof usePromotionBoxes>;
}

export function PromotionBoxes({ screenName, boxes }: PromotionBoxesProps) {
  const texts = useTexts();
  const styles = useSignUpStyle();
  // An unticked box passes false as its status, and a ticked one passes the constant.
  const draw = (box: 'emailChecked' | 'smsChecked', id: string, label: string) => (
    <K3VCheckBox
      screenName={screenName}
      id={id}
      label={label}
      status={boxes[box] && AuthConstants.CHECKBOX_CHECKED}
      onPress={() => boxes.toggle(box)}
      style={styles.checkBoxView}
      textstyle={[styles.checkTextStyle, { paddingLeft: 8 }]}
    />
  );
  return (
    <View role="group" aria-label={texts.PROMOTIONS_TEXT} style={styles.checkBoxContainer}>
      {draw('emailChecked', VIEW_ID.EMAIL_CHECKBOX, texts.EMAIL)}
      {draw('smsChecked', VIEW_ID.SMS_CHECKBOX, texts.SMS)}
    </View>
  );
}
