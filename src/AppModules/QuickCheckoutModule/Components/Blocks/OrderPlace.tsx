/*
 * Draws where an order changes hands: the takeaway alone for a collection, or the takeaway and the
 * address for a delivery. The delivery block measures its own height and passes it to the
 * indicator beside it, which draws two rings joined by a dashed line. Everything else comes in
 * through the props, apart from texts, colours and styles. Neither block handles a press itself,
 * so the words for changing or adding an address are only text.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { useCheckoutComponentStyle } from '../../Styles/CheckoutComponentStyle';
import { CHECKOUT_SCREEN } from './CheckoutCard';

/** The takeaway that a collection is fetched from. */
export function CollectionComponent({ takeawayName }: { readonly takeawayName: string }) {
  const styles = useStyles();
  const texts = useTexts();
  // The name is a heading of level 3 because it stands below the "pickup at" heading of level 2.
  // In DeliveryComponent no such heading comes first, so the name itself has level 2 there.
  return (
    <View style={styles.lines}>
      <K3VText
        screenName={CHECKOUT_SCREEN}
        id="pickup_at_label"
        role="heading"
        aria-level={2}
        style={styles.pickupAt}
      >
        {texts.PICKUP_AT}
      </K3VText>
      <K3VText
        screenName={CHECKOUT_SCREEN}
        id="takeaway_name_text"
        role="heading"
        aria-level={3}
        style={styles.name}
      >
        {takeawayName}
      </K3VText>
    </View>
  );
}

/** From the takeaway to the door. */
function DeliveryIndicator({ height }: { readonly height: number }) {
  const styles = useStyles();
  // The line takes half of the height and each ring 10, centred as a group. At a height of 80 that
  // is 10 + 40 + 10 = 60, with 10 free above and below. The drawing is decoration, hence hidden
  // from screen readers.
  return (
    <View aria-hidden style={[styles.route, { height }]}>
      <View style={styles.ring} />
      <View style={[styles.line, { height: height / 2 }]} />
      <View style={styles.ring} />
    </View>
  );
}

interface DeliveryComponentProps {
  readonly takeawayName: string;
  /**
   * An empty string means that no address is known: the notice then takes the place of the
   * address, and the action word offers to add one.
   */
  readonly address: string;
  readonly hasSavedAddresses: boolean;
  readonly deliveryAddress: AddressRecord | Missing;
}

/** Where a delivery goes. */
export function DeliveryComponent({
  takeawayName,
  address,
  hasSavedAddresses,
  deliveryAddress,
}: DeliveryComponentProps) {
  const styles = useStyles();
  const shared = useCheckoutComponentStyle();
  const texts = useTexts();
  const colors = useColors();
  // Stays 0 until the first layout, so the line has no length at first. The row then reports its
  // height and the indicator is drawn again with it. As the indicator is now just as tall as the
  // row, the next report brings the same number, which React does not render again for, and the
  // exchange comes to rest.
  const [height, setHeight] = useState(0);
  // Undefined where there is no record. With a label, the label is bold and the address regular;
  // without one, the address takes the bold style itself. The label does not depend on the
  // address, so it can also stand above the notice for a missing one.
  const label = deliveryAddress?.label;
  // The action reads "change" only with both saved addresses and a current address. An address
  // without saved ones still gives ADD_ADDRESS, and so do saved addresses while none is chosen.
  return (
    <View
      style={styles.delivery}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <DeliveryIndicator height={height} />
      <View style={styles.places}>
        <K3VText
          screenName={CHECKOUT_SCREEN}
          id="takeaway_name_text"
          role="heading"
          aria-level={2}
          style={[styles.name, { marginBottom: 15 }]}
        >
          {takeawayName}
        </K3VText>
        <View style={shared.row}>
          <View style={styles.address}>
            {label ? <K3VText style={styles.label}>{`${label} `}</K3VText> : null}
            {address ? (
              <K3VText
                screenName={CHECKOUT_SCREEN}
                id="delivery_address_text"
                numberOfLines={2}
                style={label ? styles.text : styles.name}
              >
                {address}
              </K3VText>
            ) : (
              <View style={styles.missing}>
                <K3VIcon icon={FONT_ICON.SHEILD} size={18} color={brandText(colors)} />
                <K3VText style={styles.missingText}>{texts.DELIVERY_ADDRESS_MSG}</K3VText>
              </View>
            )}
          </View>
          <K3VText
            screenName={CHECKOUT_SCREEN}
            id="edit_address_text"
            style={[shared.cardBtn, styles.action]}
          >
            {hasSavedAddresses && address ? texts.CHANGE : texts.ADD_ADDRESS}
          </K3VText>
        </View>
      </View>
    </View>
  );
}

/**
 * The dashed line is just the left border of a box without content, so its length comes from the
 * height that DeliveryIndicator adds. In a row of 300 the address asks for 85%, which is 255; an
 * action of 70, its padding included, makes it shrink to 230.
 */
const useStyles = makeStyles((colors) => ({
  lines: { gap: 4 },
  pickupAt: { ...typography('MEDIUM', 14), color: colors.textGrey },
  name: typography('BOLD', 14),
  text: typography('REGULAR', 14),
  label: { ...typography('BOLD', 14), textTransform: 'capitalize' },
  delivery: { flexDirection: 'row', gap: 12 },
  route: { width: 10, alignItems: 'center', justifyContent: 'center' },
  ring: {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.primaryColor,
  },
  line: {
    borderLeftWidth: isAndroid() ? 0.8 : 1,
    borderStyle: 'dashed',
    borderColor: colors.primaryColor,
  },
  places: { flex: 1 },
  address: { width: '85%', flexShrink: 1 },
  // A longer word takes its room from the address.
  action: { flexShrink: 0, paddingLeft: 8 },
  missing: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  missingText: { ...typography('REGULAR', 12), flexShrink: 1, color: brandText(colors) },
}));
