import { StyleSheet, Text, View } from 'react-native';
import { formatTACloseDate } from '#/AppModules/BasketModule/Utils/closedTexts';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { VIEW_ID } from '../../TakeawayListViewIds';

export interface StatusOverlayProps {
  readonly screenName: string;
  /** Otherwise it takes pre-orders. */
  readonly isTakeAwayClosed?: boolean;
  /** A time of day, or a date and time for a day after tomorrow. */
  readonly openingTime?: string;
  readonly tomorrow?: boolean;
  readonly isPreOrderAvailable?: boolean;
  readonly preOrderSelectDateOnly?: boolean;
}

function closedText(
  texts: Texts,
  { openingTime, tomorrow, preOrderSelectDateOnly }: StatusOverlayProps,
) {
  if (!openingTime) return texts.SORRY_WE_ARE_CURRENTLY_CLOSED;
  if (tomorrow && preOrderSelectDateOnly) return texts.OPENS_TOMMOROW;
  const time = formatTACloseDate(openingTime, preOrderSelectDateOnly);
  return `${tomorrow ? texts.STORE_OPENS_TOMMOROW : texts.STORE_OPENS_TODAY} ${time}`;
}

function preOrderText(texts: Texts, { openingTime, tomorrow }: StatusOverlayProps) {
  if (!openingTime) return texts.TAKEAWAY_IS_CLOSED_NOW;
  return `${tomorrow ? texts.OPENS_TOMORROW_AT : texts.OPENS_AT} ${formatTACloseDate(openingTime)}`;
}

/** Darkens the picture of a takeaway that isn't open, and says when it will be. */
export function StatusOverlay(props: StatusOverlayProps) {
  const { screenName, isTakeAwayClosed: isClosed } = props;
  const texts = useTexts();
  return (
    <View style={[styles.overlay, isClosed ? styles.closed : styles.preOrder]}>
      <Text
        {...setTestId(screenName, isClosed ? VIEW_ID.CLOSED_TXT_INFO : VIEW_ID.PRE_ORDER_TIME)}
        style={[styles.text, styles.status]}
      >
        {isClosed ? closedText(texts, props) : preOrderText(texts, props)}
      </Text>
      {props.isPreOrderAvailable && props.tomorrow && (
        <Text {...setTestId(screenName, VIEW_ID.PRE_ORDER_OPEN_INFO)} style={styles.text}>
          {texts.PRE_ORDER_INFO}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: 16,
  },
  closed: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  preOrder: { backgroundColor: 'rgba(0, 0, 0, 0.55)' },
  text: {
    ...typography('REGULAR', 12),
    textAlign: 'center',
    color: '#ffffff',
  },
  status: typography('BLACK', 14),
});
