/*
 * Shows the terms in short and the boxes for promotions, and saves the consents of the person who
 * has signed in. The terms come from the policy lookup in the store, which useTerms starts when
 * they are missing at the first render. The choices live in usePromotionBoxes until the button is
 * pressed; agree then passes them to analytics and to the consent request. While
 * authState.loginLoading is set, the bar shows it and further presses do nothing.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import {
  setUserEmailSubscription,
  setUserSMSSubscription,
} from '#/K3VBaseModule/Analytics/UserAttributes';
import { policyLookupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectPolicyLookupResponse,
  selectUserResponseWithoutConsent,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { getPolicy } from '#/K3VBaseModule/Utils/Consents';
import { SCREEN_NAME, VIEW_ID } from '../../AuthConstants';
import { BusyBar } from '../../Components/BusyBar';
import { PolicyLine } from '../../Components/PolicyLine';
import { PromotionBoxes, usePromotionBoxes } from '../../Components/PromotionBoxes';
import { updateBulkConsentAction } from '../../ConsentActions';
import { useAgreementStyle } from './useAgreementStyle';

const SCREEN = SCREEN_NAME.AGREEMENT_SCREEN;
const TERMS = BASE_PRODUCT_CONFIG.policy_type_id.terms_and_conditions;

/** The terms in short. An answer without them leaves those that are shown. */
function useTerms() {
  const dispatch = useAppDispatch();
  // Selects the text alone, so the page renders again for a changed text and not for each new
  // lookup response.
  const latest = useAppSelector(
    (state) => getPolicy(selectPolicyLookupResponse(state), TERMS)?.short_description,
  );
  const [shown, setShown] = useState(latest ?? '');
  // Setting state while rendering makes React render again at once with the new text. The
  // comparison is what ends this: without it each render would cause the next.
  if (latest && latest !== shown) setShown(latest);
  // Holds what was true at the first render and never changes, so the effect asks for the policies
  // once per mount, even if the answer brings no terms.
  const [isMissing] = useState(!latest);
  useEffect(() => {
    if (isMissing) dispatch(policyLookupAction());
  }, [isMissing, dispatch]);
  return shown;
}

/** Asks who has signed in for the consents that are not on record. */
export default function Agreement() {
  const texts = useTexts();
  const styles = useAgreementStyle();
  const dispatch = useAppDispatch();
  const terms = useTerms();
  const boxes = usePromotionBoxes();
  // Undefined as long as the store has no such user, which agree has to allow for.
  const customerId = useAppSelector((state) => selectUserResponseWithoutConsent(state)?.id);
  const storeId = useAppSelector(selectStoreId);
  const isBusy = useAppSelector(({ authState }) => authState.loginLoading);
  useEffect(() => logScreen(ANALYTICS_SCREENS.GDPR_AGREEMENT_SCREEN), []);

  function agree() {
    const { emailChecked: email, smsChecked: sms } = boxes;
    // A second press while the first is being saved would send the consents twice.
    if (isBusy) return;
    // Consents are saved under a customer's id. Without one the press ends here, before anything
    // is logged or sent.
    if (!customerId) {
      showFailedPress(texts.ERROR_MESSAGE_AGREE_GDPR);
      return;
    }
    const screen = ANALYTICS_SCREENS.GDPR_AGREEMENT_SCREEN;
    logEvent(screen, ANALYTICS_EVENTS.AGREE_GDPR_BUTTON_CLICKED);
    logEvent(screen, ANALYTICS_EVENTS.UPDATE_CONSENT, { email, sms });
    setUserSMSSubscription(sms);
    setUserEmailSubscription(email);
    // The arguments go by position, with email before sms. Swapping them would record one choice
    // as the other.
    dispatch(updateBulkConsentAction(true, email, sms, true, customerId, storeId));
  }

  return (
    <>
      <BusyBar isBusy={isBusy} isAlwaysHere />
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <View style={styles.card}>
          <K3VText role="heading" style={styles.title}>
            {texts.TERMS_AND_CONDITIONS}
          </K3VText>
          <K3VText screenName={SCREEN} id={VIEW_ID.POLICY_CONTENT_TEXT} style={styles.terms}>
            {terms}
          </K3VText>
          <K3VText role="heading" style={styles.title}>
            {texts.CONTACT_PERMISSION}
          </K3VText>
          <PolicyLine screenName={SCREEN} />
          <K3VText style={styles.promotions}>{texts.PROMOTIONS_TEXT}</K3VText>
          <PromotionBoxes screenName={SCREEN} boxes={boxes} />
          <Button
            uppercase
            hoverGradient
            screenName={SCREEN}
            id={VIEW_ID.AGREE_BUTTON}
            onPress={agree}
            style={styles.button}
          >
            {texts.AGREE}
          </Button>
        </View>
      </ScrollView>
    </>
  );
}
