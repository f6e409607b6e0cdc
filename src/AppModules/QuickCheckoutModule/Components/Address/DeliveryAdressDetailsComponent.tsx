/*
 * Draws the part of the checkout that says where an order is delivered or collected: a banner
 * while no address is known, a card with the place and the driver's instructions, and a line below
 * about what stands in the way. What is shown comes from the store, largely through the selectors
 * in addressFacts. Two hooks work beside the drawing: one asks whether delivery is possible and
 * hands back a retry function, the other logs the journey. The banner, the card and the line for
 * an incomplete address share one press handler, while a failed lookup gets the retry.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { checkDeliveryAddressAvailability } from '#/AppModules/AddressModule/AddressActions';
import { resetMinimumOrderValue } from '#/AppModules/AddressModule/AddressResultActions';
import { DeliveryFetchErrorMessage } from '#/AppModules/AddressModule/Components/AddressRows/DeliveryFetchErrorMessage';
import { selectBasketErrors } from '#/AppModules/BasketModule/BasketErrorSelectors';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectIsDelivered, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectTakeawayName } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VProgressBar } from '#/K3VBaseModule/UI/CustomUI/K3VProgressBar/K3VProgressBar';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableNativeFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableNativeFeedback/K3VTouchableNativeFeedback';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { surelyAfterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { selectIsAddressRefused } from '../../CheckoutSelectors';
import { logEcommerceJourneyInfoEvent } from '../../QuickCheckoutActions';
import { useCheckoutComponentStyle } from '../../Styles/CheckoutComponentStyle';
import { CollectionComponent, DeliveryComponent } from '../Blocks/OrderPlace';
import {
  selectAddressText,
  selectIsBasketEmpty,
  selectIsCollected,
  selectIsOutOfArea,
  selectLooksRefused,
  selectLookupTarget,
  selectNeedsFullAddress,
} from './addressFacts';
import { InstructionsBlock } from './InstructionsBlock';
import { useAddressPress } from './useAddressPress';

/** Asks whether the takeaway delivers there; again when the basket, the address or an error changes. */
function useAvailabilityCheck() {
  // getState gives the state at the moment of the call, so both the effect and the retry work with
  // the current address and not with that of an earlier render.
  const { dispatch, getState } = useAppStore();
  // As an effect event it stays out of the dependency list, so just the reasons set it off. An
  // empty basket ends it before anything is dispatched. A collected order resets the minimum order
  // value instead of looking up an address, and without a target nothing happens.
  const check = useEffectEvent((_reasons: string) => {
    const state = getState();
    if (selectIsBasketEmpty(state)) return;
    const target = selectLookupTarget(state);
    if (selectIsCollected(state)) dispatch(resetMinimumOrderValue());
    else if (target) dispatch(checkDeliveryAddressAvailability(target, true));
  });
  const basketId = useAppSelector(selectBasketID);
  const addressId = useAppSelector(({ addressState }) => addressState.deliveryAddress?.id);
  const errors = useAppSelector(selectBasketErrors);
  const isEmpty = useAppSelector(selectIsBasketEmpty);
  // One string lets React compare the reasons by value, so a new but equal list of plain values
  // causes no second lookup. Basket 12 without an address or errors gives '12,,,false'; choosing
  // address 7 makes it '12,7,,false', and the check runs again.
  const reasons = [basketId, addressId, errors, isEmpty].join();
  useEffect(() => {
    check(reasons);
  }, [reasons]);
  // The retry goes straight to the lookup without the basket and collection tests. It is offered
  // below the card for orders that aren't collected.
  return () => {
    const target = selectLookupTarget(getState());
    if (target) dispatch(checkDeliveryAddressAvailability(target, true));
  };
}

/** Tells the log of a shop's journeys how the order will be had. */
function useJourneyLog() {
  const { dispatch } = useAppStore();
  const orderType = useAppSelector(selectOrderType);
  const isCollected = useAppSelector(selectIsCollected);
  const address = useAppSelector(({ addressState }) => addressState.deliveryAddress);
  // A collected order is logged without an address; any other waits until there is one. The
  // address is compared as an object, so a replaced record logs again even if its id is the same.
  useEffect(() => {
    if (!isCollected && !address) return;
    // What surelyAfterFrame returns becomes the cleanup of the effect. The shipping event goes out
    // before the payment event.
    return surelyAfterFrame(() => {
      dispatch(logEcommerceJourneyInfoEvent(ANALYTICS_EVENTS.ADD_SHIPPING_INFO, orderType));
      dispatch(logEcommerceJourneyInfoEvent(ANALYTICS_EVENTS.ADD_PAYMENT_INFO));
    });
  }, [orderType, isCollected, address, dispatch]);
}

interface PartProps {
  readonly screenName: string;
  readonly onPress: () => void;
}

function AddAddressBanner({ onPress }: PartProps) {
  const styles = useStyles();
  const texts = useTexts();
  const colors = useColors();
  // The icon's colour is worked out from the same pair as bannerTitle, so the two match on the
  // redLight background.
  return (
    <K3VTouchableOpacity webID="add_address_message" style={styles.banner} onPress={onPress}>
      <K3VIcon
        icon={FONT_ICON.LOCATION_FILL}
        size={18}
        color={legibleOn(colors.redLight, colors.primaryColor)}
      />
      <View style={{ flexShrink: 1 }}>
        <K3VText webID="add_address_text" style={styles.bannerTitle}>
          {texts.ADD_ADDRESS.toUpperCase()}
        </K3VText>
        <K3VText webID="add_address_help_text" style={styles.bannerText}>
          {texts.ADD_ADDRESS_SUBTEXT}
        </K3VText>
      </View>
    </K3VTouchableOpacity>
  );
}

/** Why the order can't go there, and what to do about it. */
function AddressTrouble({ screenName, onPress, onRetry }: PartProps & { onRetry: () => void }) {
  // The tests below go from the least known to the most: no address text, a lookup that failed, a
  // refusal, and last an address that is merely incomplete. The first that holds decides, so at
  // most one message is shown.
  const styles = useStyles();
  const texts = useTexts();
  const hasText = useAppSelector((state) => selectAddressText(state) !== '');
  // A network failure means that no answer came, so it is tested before the refusal and offers a
  // retry instead of a reason.
  const isUnknown = useAppSelector((state) =>
    Boolean(state.addressState.deliveryLookupNetworkFailure),
  );
  const isRefused = useAppSelector(selectIsAddressRefused);
  const needsFullAddress = useAppSelector(selectNeedsFullAddress);
  // Yields a key of texts, not the text itself. Being out of the area outranks a minimum order
  // error, and the missing address book comes last, for users who aren't guests. With both an
  // out-of-area id and a minOrderErrorId, the message is DELIVERY_NOT_APPLICABLE.
  const reason = useAppSelector((state) => {
    if (selectIsOutOfArea(state)) return 'DELIVERY_NOT_APPLICABLE';
    if (state.addressState.minOrderErrorId) return 'MIN_ORDER_ERROR_MSG2';
    const hasNoBook = !selectIsGuestUser(state) && !state.addressState.addressResponse;
    return hasNoBook ? 'NO_SAVED_ADDRESS' : undefined;
  });
  const ids = { screenName, id: 'delivery_not_available_text' };
  // Without any address text the banner above the card already asks for one.
  if (!hasText) return null;
  if (isUnknown) return <DeliveryFetchErrorMessage screenName={screenName} onPress={onRetry} />;
  // A refusal ends here even when no reason is found. A refused delivery also satisfies
  // selectNeedsFullAddress, so falling through would ask the customer to complete an address that
  // may be complete.
  if (isRefused)
    return reason ? (
      <K3VText {...ids} role="alert" style={styles.trouble}>
        {texts[reason]}
      </K3VText>
    ) : null;
  if (!needsFullAddress) return null;
  // The outer touchable takes the press for the whole sentence, not just for the coloured words.
  return (
    <K3VTouchableOpacity onPress={onPress}>
      <K3VText {...ids} style={styles.trouble}>
        {texts.PARTIAL_DELIVERY_ADDRESS_MSG}
        <K3VText webID="enter_address_button" style={styles.link}>
          {texts.CLICK_HERE_TO_ADD_ADDRESS}
        </K3VText>
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/** Where the order goes, or where it is fetched. */
export function DeliveryAdressDetailsComponent({ screenName }: { readonly screenName: string }) {
  const styles = useStyles();
  const shared = useCheckoutComponentStyle();
  const { yumviaPrimaryColor } = useColors();
  const press = useAddressPress();
  const retry = useAvailabilityCheck();
  useJourneyLog();
  const orderType = useAppSelector(selectOrderType);
  const isCollected = useAppSelector(selectIsCollected);
  const isDelivered = useAppSelector(selectIsDelivered);
  const takeawayName = useAppSelector(selectTakeawayName);
  const address = useAppSelector(selectAddressText);
  // Refusals and failed lookups count here whatever the order type, which is why the card tests
  // isDelivered as well before it takes the nonDeliverable style.
  const looksRefused = useAppSelector(selectLooksRefused);
  const isChecking = useAppSelector(({ addressState }) => addressState.isDeliveryLookupProgress);
  const deliveryAddress = useAppSelector(({ addressState }) => addressState.deliveryAddress);
  // Tells whether a response is held at all, not whether its list has entries.
  const hasSavedAddresses = useAppSelector((state) => Boolean(state.addressState.addressResponse));
  // An empty basket or an order in processing blocks the press on the card. Collection blocks it
  // too, by the separate test on the touchable.
  const isInert = useAppSelector(
    (state) => selectIsBasketEmpty(state) || Boolean(state.basketState.showOrderProcessingLoader),
  );
  // The progress bar is positioned absolutely and takes up no room, so the content moves down by
  // 15 while a check runs. InstructionsBlock stays outside the card's touchable, so it keeps its
  // own press even when the card is disabled.
  return (
    <K3VView webID="checkout_section" style={shared.section}>
      {!isCollected && !address && <AddAddressBanner screenName={screenName} onPress={press} />}
      <K3VView
        webID="checkout_section_card"
        style={[shared.cardContainer, isDelivered && looksRefused && shared.nonDeliverable]}
      >
        {isChecking && (
          <View style={styles.progress}>
            <K3VProgressBar color={yumviaPrimaryColor} />
          </View>
        )}
        <K3VTouchableNativeFeedback
          screenName={screenName}
          id={`${orderType}_button_view`}
          disabled={isInert || isCollected}
          onPress={press}
        >
          <View style={isChecking && { marginTop: 15 }}>
            {isCollected ? (
              <CollectionComponent takeawayName={takeawayName} />
            ) : (
              <DeliveryComponent
                {...{ takeawayName, address, hasSavedAddresses, deliveryAddress }}
              />
            )}
          </View>
        </K3VTouchableNativeFeedback>
        <InstructionsBlock />
      </K3VView>
      {!isCollected && <AddressTrouble screenName={screenName} onPress={press} onRetry={retry} />}
    </K3VView>
  );
}

/**
 * The first colour given to legibleOn has to be the one behind the text: redLight inside the
 * banner, backgroundGrey for the lines below the card. Whoever changes a background must change
 * that argument too.
 */
const useStyles = makeStyles((colors) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    marginBottom: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.yumviaPrimaryColor,
    backgroundColor: colors.redLight,
  },
  bannerTitle: {
    ...typography('BOLD', 14),
    color: legibleOn(colors.redLight, colors.primaryColor),
  },
  bannerText: typography('REGULAR', 13),
  progress: { position: 'absolute', top: 0, left: 0, right: 0 },
  trouble: {
    ...typography('MEDIUM', 12),
    marginTop: 6,
    color: legibleOn(colors.backgroundGrey, colors.red),
  },
  link: { color: legibleOn(colors.backgroundGrey, colors.blue) },
}));
