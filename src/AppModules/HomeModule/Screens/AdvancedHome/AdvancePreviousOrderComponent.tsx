/*
 * Draws one earlier order: a heading that leads to the order history, each dish's name with its
 * add-ons beneath, and a foot with the reorder button and the date. The order isn't read from the
 * store here. Its lines, its date and the press handler come in as props, so the caller decides
 * whether there is an order worth showing. An empty list would still draw the heading and the
 * foot, while an empty entry within the list is skipped.
 */
import { View } from 'react-native';
import { useItemDetailStyle } from '#/AppModules/MenuModule/Styles/ItemDetailStyle';
import { getReOrderAddOns } from '#/AppModules/MenuModule/Utils/itemNames';
import type {
  OrderRecord,
  SummaryItem,
} from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getDateStr } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { SectionHeading } from '../../Components/SectionHeading';
import { VIEW_ID } from '../../HomeViewIds';

/**
 * One line of the order, and the screen name that the text is registered under.
 */
interface AddonComponentProps {
  readonly item: SummaryItem;
  readonly screenName: string;
}

/**
 * The date's type is picked from the order record, so a change of that field there shows up here
 * when compiling.
 */
interface AdvancePreviousOrderComponentProps extends Pick<OrderRecord, 'order_placed_on'> {
  /** The lines of the order. */
  readonly previousOrderResponse: readonly SummaryItem[];
  readonly screenName: string;
  /**
   * May be left out: the button is drawn all the same and then has no handler to call.
   */
  readonly handleReOrderButtonClick?: () => void;
}

/** What a dish was ordered with. */
export function AddonComponent({ item, screenName }: AddonComponentProps) {
  const { itemDescription } = useItemDetailStyle();
  const addOns = getReOrderAddOns(item);
  // A dish without add-ons gives no element at all, so no empty text stands under its name.
  if (!isValidString(addOns)) return null;
  return (
    <K3VText screenName={screenName} id={VIEW_ID.ITEM} numberOfLines={2} style={itemDescription}>
      {addOns}
    </K3VText>
  );
}

/** The dishes of an earlier order, to be ordered again. */
export function AdvancePreviousOrderComponent({
  previousOrderResponse,
  order_placed_on,
  screenName,
  handleReOrderButtonClick,
}: AdvancePreviousOrderComponentProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { blue } = useColors();
  // The first line's id tells this order's views apart: with a first id of 12 the button's id ends
  // in "_12". An empty list, or a first line without an id, leaves nothing after the underscore.
  const mark = previousOrderResponse[0]?.id ?? '';
  return (
    <View style={styles.block}>
      <SectionHeading
        screenName={screenName}
        id={VIEW_ID.PREVIOUS_ORDER_TITLE}
        title={texts.PREVIOUS_ORDER}
        viewAll={{
          textId: VIEW_ID.PREVIOUS_ORDER_VIEW_ALL_TEXT,
          color: blue,
          onPress: () => handleNavigation(SCREEN_OPTIONS.ORDER_HISTORY.route_name),
        }}
      />
      {previousOrderResponse.map(
        (line, at) =>
          line && (
            <View key={at}>
              <K3VText
                screenName={screenName}
                id={`${VIEW_ID.PREVIOUS_ORDER_ITEM_NAME}_${line.name}_${mark}`}
                numberOfLines={2}
                style={styles.name}
              >
                {line.name}
              </K3VText>
              <AddonComponent item={line} screenName={screenName} />
            </View>
          ),
      )}
      <View style={styles.foot}>
        <K3VButton
          screenName={screenName}
          id={`${VIEW_ID.RE_ORDER}_${mark}`}
          title={texts.REORDER}
          uppercase
          style={styles.button}
          onPress={handleReOrderButtonClick}
        />
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.PREVIOUS_ORDER_DATE_TEXT}_${mark}`}
          style={styles.date}
        >
          {getDateStr(order_placed_on, DATE_FORMAT.DD_MMM_YYYY, texts)}
        </K3VText>
      </View>
    </View>
  );
}

/**
 * The block's gap parts the heading, the dishes and the foot. A dish's name and its add-ons share
 * one inner view, so the gap doesn't come between them.
 */
const useStyles = makeStyles((colors) => ({
  block: { gap: 12 },
  name: { ...typography('BOLD', 16, 22), color: colors.textMain },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  // Long words take a second line, and leave the date on one.
  button: { minHeight: 44, flexShrink: 1, paddingHorizontal: 24 },
  date: { ...typography('REGULAR', 14, 20), flexShrink: 0, color: colors.textGrey },
}));
