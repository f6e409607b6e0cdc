/*
 * Draws a pill that names an order type and, where it is known, the waiting time. The type comes
 * from the caller or else from the open takeaway's flags and menu, and it picks the id, text and
 * icon together. With no type to show, the pill says that the takeaway is closed. The
 * configuration can hide the pill altogether.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import {
  ORDER_TYPE,
  ORDER_TYPE_STATUS,
} from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { selectWaitingText } from '#/YumviaApp/TakeawayListModule/Components/OrderType/toggleSelectors';
import type { ServedOrderType } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';

interface StoreStatusIndicatorProps {
  readonly screenName?: string;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
  /** Shown whatever the takeaway serves. */
  readonly defaultOrderType?: ServedOrderType;
  /** False: a smaller pill, without its icon. */
  readonly showText?: boolean;
}

/** What the takeaway that is open serves by its show flags and its menu. */
function selectServed(state: RootState): ServedOrderType | undefined {
  // Delivery is asked first and wins when both are served, so collection comes back just when
  // delivery is out. For example, with both flags on and a menu that has delivery false and
  // collection true, the result is collection. A menu not yet known counts as having both.
  // Undefined means that neither is served.
  const store = selectStoreConfigResponse(state);
  const menu = state.menuState.menuAvailableObject;
  if (boolValue(store?.show_delivery) && (menu?.delivery ?? true)) return ORDER_TYPE.DELIVERY;
  const isCollected = boolValue(store?.show_collection) && (menu?.collection ?? true);
  return isCollected ? ORDER_TYPE.COLLECTION : undefined;
}

/**
 * The keys must match the values of the order types, because the shown type is used as the index.
 * The texts are keys too, looked up when drawing.
 */
const LOOKS = {
  delivery: {
    id: 'delivery_text',
    text: 'DELIVERY_ONLY_TXT',
    icon: FONT_ICON.DELIVERY_CAR_FILL,
  },
  collection: {
    id: 'collection_text',
    text: 'COLLECTION_ONLY_TXT',
    icon: FONT_ICON.COLLECTION_FILL,
  },
} as const;

/** The one order type that a takeaway serves, and how long it takes. */
export function StoreStatusIndicator({
  screenName,
  wrapperStyle,
  defaultOrderType,
  showText = true,
}: StoreStatusIndicatorProps) {
  const styles = useStyles();
  const texts = useTexts();
  const colors = useColors();
  // Only an exact false hides the pill; while the setting is missing, it is shown.
  const isHidden = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.show_single_orderType_toggle === false,
  );
  const served = useAppSelector(selectServed);
  // A type given by the caller isn't tied to the open takeaway, so no time is looked up for it.
  // The empty string stands for no time, and the second line is then left out.
  const time = useAppSelector((state) =>
    served && !defaultOrderType ? selectWaitingText(state, served, texts) : '',
  );
  // After the selectors, so the number of hooks stays the same when the setting changes.
  if (isHidden) return null;
  // The caller's type goes before what the takeaway serves, so with one given the pill can't say
  // closed.
  const shown = defaultOrderType ?? served;
  // Undefined when there is no type. The icon is then left out, the text says closed, and the id
  // falls back to that of collection.
  const look = shown && LOOKS[shown];
  return (
    <K3VView
      webID="store_status_indicator"
      style={[
        showText ? styles.StoreStatusIndicatorView : styles.StoreStatusIndicatorIconView,
        wrapperStyle,
      ]}
    >
      {showText && look && (
        <K3VIcon
          screenName={screenName}
          id={look.id}
          icon={look.icon}
          size={20}
          color={colors.turquoiseGreen}
        />
      )}
      <View style={{ flexShrink: 1 }}>
        <K3VText webID={look?.id ?? LOOKS.collection.id} style={styles.statusText}>
          {look ? texts[look.text] : firstLetterCapital(ORDER_TYPE_STATUS.CLOSED)}
        </K3VText>
        {time !== '' && (
          <K3VText webID="wait_time" style={styles.timeText}>
            {time}
          </K3VText>
        )}
      </View>
    </K3VView>
  );
}

/**
 * The large screen's entries are written out from the same base, so a change to the pill reaches
 * both sizes unless an entry overrides it.
 */
const useStyles = makeResponsiveStyles((colors) => {
  // The base of all the pills. What follows the spread wins: the small pill keeps the height of 50
  // but takes a radius of 30 over 12 and a side padding of 4 over 12.
  const pill = {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    height: 50,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 154, 144, 0.1)',
  } as const;
  // Both lines of text differ in size alone: 12 over 10 by default, 11 over 10 on a large screen.
  const text = (size: number) =>
    ({
      ...typography('BOLD', size),
      color: colors.turquoiseGreen,
      textAlign: 'center',
    }) as const;
  return {
    defaultStyle: {
      StoreStatusIndicatorView: pill,
      StoreStatusIndicatorIconView: { ...pill, width: 110, borderRadius: 30, paddingHorizontal: 4 },
      statusText: text(12),
      timeText: text(10),
    },
    webLargeScreenStyle: {
      StoreStatusIndicatorView: { ...pill, height: 45, borderRadius: 30 },
      statusText: text(11),
      // Smaller can't be read.
      timeText: text(10),
    },
  };
});
