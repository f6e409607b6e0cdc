/*
 * Shows a card with an SMS box, an email box and an accept button that sends the ticked kinds as
 * policy ids. The ticks are held by the page: a press calls setState, and the new value comes back
 * as a prop. The button runs the function from useAccept, which checks the connection, looks the
 * policies up in the store and dispatches the consent action, or shows a failure message. The card
 * does not wait for the outcome of that action.
 */
import { View } from 'react-native';
import { receiveOfferConsentAction } from '#/AppModules/AuthModule/ConsentActions';
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectPolicyLookupResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VCheckBox } from '#/K3VBaseModule/UI/CustomUI/K3VCheckBox/K3VCheckBox';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getPolicy } from '#/K3VBaseModule/Utils/Consents';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { CardView } from './CardView';
import { TornEdge } from './TornEdge';

export interface ReceiveOffersProps {
  readonly screenName: string;
  /**
   * Ticked only when exactly true; undefined counts as not ticked, and the same goes for the email
   * box.
   */
  readonly smsChecked?: boolean;
  readonly emailChecked?: boolean;
  /** Keeps the boxes, which belong to the page. */
  readonly setState: (name: 'smsChecked' | 'emailChecked', value: boolean) => void;
  readonly profileResponse?: UserProfile | null;
  /**
   * A storeID that is missing, false, null or zero makes the order's own store count instead.
   */
  readonly route?: { readonly params?: { readonly storeID?: LooseNumber | false | null } };
  readonly orderDetails: OrderRecord | Missing;
  /**
   * Only false stops the sending; null and undefined, where the state is not known, let it go on.
   */
  readonly networkConnected?: boolean | null;
  readonly isLandscapeWebMode?: boolean;
}

/**
 * Each tear is half as high as it is wide, so the edge hangs 7.5 below the card.
 */
const TEAR_SIZE = 15;
const BOX_SIZE = 24;
/**
 * Serves only to work out the hit slop. It does not set the button's height, so it has to be kept
 * in step with the button's style.
 */
const BUTTON_HEIGHT = 30;

/** Sends what is ticked; the worker says how it went, and a saved choice takes the card away. */
function useAccept(props: ReceiveOffersProps) {
  // The store itself instead of a selector: the policies are read at the time of the press, and a
  // change to them does not render the card again.
  const store = useAppStore();
  return () => {
    const { smsChecked, emailChecked, profileResponse, route, orderDetails } = props;
    if (props.networkConnected === false) {
      showFailedPress();
      return;
    }
    const { email, sms } = BASE_PRODUCT_CONFIG.policy_type_id;
    const policies = selectPolicyLookupResponse(store.getState());
    // An unticked kind becomes false, then undefined, and is filtered out along with a kind that
    // has no policy. With only email ticked, the list goes from [email, false] to [id, undefined]
    // to [id]. The comparison with false, not a plain truth test, would let a type id of 0
    // through.
    const policyIds = [emailChecked === true && email, smsChecked === true && sms]
      .map((kind) => (kind === false ? undefined : getPolicy(policies, kind)?.id))
      .filter((id) => isValidElement(id));
    const profileId = profileResponse?.id;
    // With || in place of ??, a storeID of false or 0 falls through to the order as well.
    const storeId = route?.params?.storeID || orderDetails?.store?.id;
    // Profile, store and at least one policy are all needed. The event carries both ids, so two
    // present ids point to the policies as the cause.
    if (!profileId || !storeId || policyIds.length === 0) {
      trackEvent(SEGMENT_EVENTS.OPT_IN_OPT_OUT_FROM_ORDER_STATUS_FAILED, { profileId, storeId });
      showFailedPress();
      return;
    }
    // Fixed, whatever screenName the props carry; that one serves the ids of the views.
    const from = SCREEN_NAME.ORDER_STATUS_SCREEN;
    store.dispatch(receiveOfferConsentAction(profileId, storeId, policyIds, from));
  };
}

/** Asks a customer who gets no offers whether he would like some. */
export function ReceiveOffers(props: ReceiveOffersProps) {
  const { screenName, smsChecked, emailChecked, isLandscapeWebMode, setState } = props;
  const shared = useOrderStatusStyles();
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const accept = useAccept(props);
  // The same strict test as in the boxes and in useAccept, so the button cannot be live while both
  // boxes look empty.
  const isNothingTicked = smsChecked !== true && emailChecked !== true;
  // A plain function called while rendering, not a component, so the boxes are not mounted anew
  // with each render. A press on an undefined value asks for true.
  const box = (name: 'smsChecked' | 'emailChecked', id: string, label: string) => (
    <K3VCheckBox
      screenName={screenName}
      id={id}
      label={label}
      size={BOX_SIZE}
      status={props[name] === true}
      textstyle={styles.label}
      onPress={() => setState(name, props[name] !== true)}
    />
  );
  return (
    <CardView cardStyle={shared.offersCardStyle}>
      <K3VText screenName={screenName} id={VIEW_ID.RECEIVE_OFFERS_TITLE} style={styles.title}>
        {texts.RECEIVE_OFFERS_TITLE}
      </K3VText>
      <View style={styles.row}>
        {box('smsChecked', VIEW_ID.SMS_CHECKBOX, texts.SMS)}
        {box('emailChecked', VIEW_ID.EMAIL_CHECKBOX, texts.EMAIL)}
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.ACCEPT_BUTTON}
          disabled={isNothingTicked}
          hitSlop={slopAround(BUTTON_HEIGHT)}
          style={[shared.acceptButton, styles.accept, isNothingTicked && styles.off]}
          onPress={accept}
        >
          <K3VText style={shared.acceptButtonText}>{texts.ACCEPT}</K3VText>
        </K3VTouchableOpacity>
      </View>
      {!isLandscapeWebMode && <TornEdge color={colors.grey} size={TEAR_SIZE} />}
    </CardView>
  );
}

/**
 * The automatic left margin pushes the button to the far end of its row. The off style only fades
 * it; disabled is what stops the press.
 */
const useStyles = makeStyles((colors) => ({
  title: { ...typography('MEDIUM', 16, 22), color: colors.textMain },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, paddingTop: 12 },
  label: { ...typography('REGULAR', 14), paddingLeft: 6, color: colors.textMain },
  accept: { marginLeft: 'auto' },
  off: { opacity: 0.5 },
}));
