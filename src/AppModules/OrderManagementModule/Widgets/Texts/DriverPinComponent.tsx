/*
 * Shows the delivery PIN in a bordered box, with an explanation and a picture beside it. The
 * caller supplies the PIN, the order's status and optionally a picture; the status picks the
 * explanation, and a default stands in for a picture address that isn't valid. Wide tablets get
 * their own proportions through the responsive styles.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidURL } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { DEFAULT_DELIVERY_PIN_IMAGE } from '../../OrderScreenConstants';

export interface DriverPinComponentProps {
  readonly screenName: string;
  readonly pin?: LooseNumber | null;
  /**
   * Any value other than the sent status, and also none at all, leads to the description for a
   * completed order.
   */
  readonly orderStatus?: Text;
  readonly customViewStyle?: StyleProp<ViewStyle>;
  readonly imageUrl?: string;
}

/** What the customer tells the driver at the door. */
export function DriverPinComponent({
  screenName,
  pin,
  orderStatus,
  customViewStyle,
  imageUrl = '',
}: DriverPinComponentProps) {
  const styles = useDriverPinStyle();
  const texts = useTexts();
  // Covers null, undefined, an empty string and the number 0: without a PIN there is no box at
  // all. The style and text hooks run before it so that their order stays the same between
  // renders.
  if (!pin) return null;
  // An omitted imageUrl is an empty string by default, and that too ends in the default picture
  // unless it passes the check.
  const uri = isValidURL(imageUrl) ? imageUrl : DEFAULT_DELIVERY_PIN_IMAGE;
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.DELIVERY_PIN_VIEW}
      style={[styles.box, customViewStyle]}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <K3VText screenName={screenName} id={VIEW_ID.DELIVERY_PIN_HEADER} style={styles.header}>
            {`${texts.DELIVERY_PIN_HEADER} - ${pin}`}
          </K3VText>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.DELIVERY_PIN_DESCRIPTION}
            style={styles.description}
          >
            {orderStatus === ORDER_STATUS.SENT
              ? texts.DELIVERY_PIN_DESCRIPTION
              : texts.DELIVERY_PIN_DESCRIPTION_FOR_COMPLETED_ORDER}
          </K3VText>
        </View>
        <K3VFastImage
          source={{ uri }}
          style={styles.picture}
          resizeMode="contain"
          accessible={false}
        />
      </View>
    </K3VView>
  );
}

/**
 * Shared by both layouts below. A height of 80 at a ratio of 1.5 asks for a width of 120, which
 * maxWidth holds to 110; with resizeMode "contain" the picture is fitted into that frame without
 * being cropped.
 */
const PICTURE = {
  height: 80,
  aspectRatio: 1.5,
  maxWidth: 110,
  flexShrink: 1,
  alignSelf: 'flex-end',
} as const;

/**
 * The tablet entry states the whole of texts and picture again, including the gap of 6 and the
 * shared picture, so a change to these in the default layout has to be made there too.
 */
const useDriverPinStyle = makeResponsiveStyles((colors) => ({
  defaultStyle: {
    box: {
      marginHorizontal: 16,
      marginVertical: 10,
      padding: 12,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.borderColor,
    },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
    texts: { flex: 1, gap: 6 },
    header: { ...typography('BLACK', 16, 22), color: colors.textMain },
    description: { ...typography('MEDIUM', 13, 18), color: colors.textMain },
    picture: PICTURE,
  },
  tabletLandscapeStyle: {
    texts: { flexBasis: '60%', flexShrink: 1, gap: 6 },
    picture: { ...PICTURE, top: 10 },
  },
}));
