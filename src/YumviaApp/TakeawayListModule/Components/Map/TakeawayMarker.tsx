/*
 * Puts one takeaway on the map as a pin, which grows and opens a callout while it is selected. The
 * pin itself keeps no state: pressing it or pointing at it reports the id through `onSelect`, and
 * the selection comes back as `isSelected`. The callout shows today's hours and passes its order
 * button on to `onOrder`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { convertFloat } from '#/K3VBaseModule/Utils/Guards';
import { MapMarker } from '#/platform/ui/map';
import type { TakeawayListItem } from '../../TakeawayListModels';
import type { TakeawayMapProps } from './TakeawayMap';
import { todaysHours } from './todaysHours';

interface TakeawayMarkerProps extends Pick<TakeawayMapProps, 'onSelect' | 'onOrder'> {
  readonly takeaway: TakeawayListItem;
  readonly isSelected: boolean;
}

/**
 * Used for a side that the configuration leaves out or gives as 0.
 */
const PIN = { width: 30, height: 38 };
const SELECTED_GROWTH = 10;

/**
 * `memo` compares props by identity, so a parent's render skips a marker only if its takeaway and
 * both callbacks are the same ones as before.
 */
export const TakeawayMarker = memo(function TakeawayMarker({
  takeaway,
  isSelected,
  onSelect,
  onOrder,
}: TakeawayMarkerProps) {
  const { primaryColor, white } = useColors();
  const icon = useAppSelector((state) => selectInitialConfigWeb(state)?.map?.icon);
  const coordinate = {
    latitude: convertFloat(takeaway.lat),
    longitude: convertFloat(takeaway.lng),
  };
  // The sum is NaN as soon as one of the two is, so a takeaway that lacks either coordinate gets
  // no marker. The hooks must stay above this return.
  if (Number.isNaN(coordinate.latitude + coordinate.longitude)) return null;

  // The growth is added to both sides: the default pin goes from 30 by 38 to 40 by 48.
  const growth = isSelected ? SELECTED_GROWTH : 0;
  const select = () => onSelect(takeaway.id);
  return (
    <MapMarker
      coordinate={coordinate}
      title={takeaway.name ?? undefined}
      icon={{
        url: icon?.url,
        width: (convertFloat(icon?.width) || PIN.width) + growth,
        height: (convertFloat(icon?.height) || PIN.height) + growth,
        color: primaryColor,
      }}
      onPress={select}
      onPointerEnter={select}
      calloutColor={white}
      callout={isSelected && <Callout takeaway={takeaway} onOrder={onOrder} />}
    />
  );
});

function Callout({ takeaway, onOrder }: Pick<TakeawayMarkerProps, 'takeaway' | 'onOrder'>) {
  const styles = useStyles();
  const texts = useTexts();
  const hours = todaysHours(takeaway);
  // Unknown hours give no line at all, and an empty list says that the takeaway is closed.
  const lines = hours?.length === 0 ? [texts.SORRY_WE_ARE_CURRENTLY_CLOSED] : hours;
  return (
    <View style={styles.callout}>
      <K3VText style={styles.name}>{takeaway.name}</K3VText>
      <K3VText style={styles.detail}>{takeaway.town}</K3VText>
      {lines?.map((line) => (
        <K3VText key={line} style={styles.detail}>
          {line}
        </K3VText>
      ))}
      <Button size="sm" style={styles.order} onPress={() => onOrder(takeaway)}>
        {texts.ORDER_NOW}
      </Button>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  callout: { minWidth: 200 },
  name: { ...typography('BOLD', 14), color: colors.textMain },
  detail: { ...typography('BOLD', 12), marginTop: 8, color: brandText(colors) },
  order: { height: 30, minHeight: 30, marginTop: 16 },
}));
