import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Glyph } from '#/K3VBaseModule/UI/CustomUI/Icons/Glyph';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidElement, shouldShow } from '#/K3VBaseModule/Utils/Guards';
import { isOrderTypeEnabled } from '#/K3VBaseModule/Utils/openStatus';
import { FILTER_TAKEAWAY_CONSTANTS } from '../../TakeawayListConstants';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';

interface IconTextProps {
  readonly screenName: string;
  readonly iconName: IconName;
  readonly text: string;
  readonly textId: string;
  readonly viewId?: string;
  /** What the icon means, for screen readers. */
  readonly iconLabel?: string;
  readonly isFromOffer?: boolean;
  readonly iconStyle?: StyleProp<TextStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
}

function IconTextComponent(props: IconTextProps) {
  const { screenName, text, viewId, iconLabel } = props;
  const styles = useStyles();
  if (!text) return null;
  return (
    <View {...(viewId && setTestId(screenName, viewId))} style={styles.item}>
      <Glyph
        {...setTestId(screenName, `${text}-${VIEW_ID.MILES_ICON}`)}
        name={props.iconName}
        size={20}
        role={iconLabel ? 'img' : undefined}
        aria-label={iconLabel}
        style={[styles.icon, props.iconStyle]}
      />
      <Text
        {...setTestId(screenName, props.textId)}
        numberOfLines={1}
        style={[styles.text, props.isFromOffer && styles.small, props.textStyle]}
      >
        {text}
      </Text>
    </View>
  );
}

interface ReviewAndMilesProps
  extends Pick<TakeawayListItem, 'show_delivery' | 'show_collection' | 'distanceInMiles' | 'town'> {
  readonly screenName: string;
  readonly itemName: string;
  readonly viewType: string;
  readonly selectedOrderType?: string | null;
  /** Only the time of the selected order type is shown. */
  readonly isOrderTypeEnabled: boolean;
  readonly isSimpleTakeawayListing?: boolean;
  readonly milesText: string;
  readonly deliveryWaitingTime: string;
  readonly collectionWaitingTime: string;
  readonly isFromOffer?: boolean;
}

/** The row of distance, or town, and waiting times. */
export const ReviewAndMilesComponent = memo(function ReviewAndMilesComponent(
  props: ReviewAndMilesProps,
) {
  const { screenName, itemName, isFromOffer, isSimpleTakeawayListing: isSimple } = props;
  const styles = useStyles();
  const texts = useTexts();
  const showsTimes = useAppSelector((state) =>
    shouldShow(state.appConfiguratorState.show_order_waiting_time),
  );
  const showsTimeOf = (type: string, isOffered: unknown) =>
    isOrderTypeEnabled(isOffered) &&
    (isSimple || (showsTimes && (!props.isOrderTypeEnabled || props.selectedOrderType === type)));
  const showsDistance =
    !isSimple &&
    isValidElement(props.distanceInMiles) &&
    props.viewType === FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST;
  const item = (id: string) => ({ screenName, isFromOffer, textId: `${itemName}_${id}` });
  const viewId = `${VIEW_ID.WAITING_TIME}_${itemName}`;

  return (
    <View style={styles.row}>
      {isSimple && (
        <IconTextComponent
          {...item(VIEW_ID.TA_TOWN_TXT)}
          iconName={FONT_ICON.MAP}
          text={props.town ?? ''}
          iconStyle={styles.townIcon}
          textStyle={styles.town}
        />
      )}
      {showsDistance && (
        <IconTextComponent
          {...item(VIEW_ID.MILES_TEXT)}
          iconName={FONT_ICON.MAP_STOKE}
          text={props.milesText}
        />
      )}
      {showsTimeOf(ORDER_TYPE.DELIVERY, props.show_delivery) && (
        <IconTextComponent
          {...item(VIEW_ID.DELIVERY_TIME_TEXT)}
          viewId={viewId}
          iconName={FONT_ICON.DELIVERY}
          iconLabel={texts.DELIVERY}
          text={props.deliveryWaitingTime}
        />
      )}
      {showsTimeOf(ORDER_TYPE.COLLECTION, props.show_collection) && (
        <IconTextComponent
          {...item(VIEW_ID.COLLECTION_TIME_TEXT)}
          viewId={viewId}
          iconName={FONT_ICON.COLLECTION}
          iconLabel={texts.COLLECTION}
          text={props.collectionWaitingTime}
        />
      )}
    </View>
  );
});

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, marginLeft: -2 },
  item: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  icon: { color: colors.textMain },
  text: { ...typography('REGULAR', 12), flexShrink: 1, color: colors.textMain },
  small: { fontSize: setFont(10) },
  townIcon: { color: brandText(colors) },
  town: { ...typography('BOLD'), color: brandText(colors) },
}));
