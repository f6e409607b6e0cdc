/*
 * Shows a takeaway's opening hours as a table, or the table of events when the selected flow is an
 * event order. The hours come in as a prop, while the time zone, the flow and the store's
 * configuration are read from the app's state. getOpenHoursFormattedDate turns them into rows, and
 * each OpenHoursRow draws one of these.
 */
import { View } from 'react-native';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { isOrderTypeEnabled } from '#/K3VBaseModule/Utils/openStatus';
import { getOpenHoursFormattedDate } from '../../Utils/openHours';
import { EventOpenHours } from './EventOpenHours';
import { OpenHoursRow } from './OpenHoursRow';

interface OpenHoursProps {
  readonly openHoursData: StoreConfiguration['opening_hours'] | null;
  readonly screenName: string;
  readonly id?: string;
  /** Only the header and today. */
  readonly showFullData?: boolean;
}

/** The takeaway's week; for who orders for an event, its events. */
export function OpenHours({ openHoursData, screenName, id, showFullData = false }: OpenHoursProps) {
  const texts = useTexts();
  const timeZone = useAppSelector((state) => selectTimeZone(state));
  const isEventOrder = useAppSelector(selectSelectedEventOrderFlow);
  const store = useAppSelector(selectStoreConfigResponse);
  // This stands after the hooks so that their order stays the same between renders. It applies to
  // event orders too: without hours or a time zone their table is not drawn either.
  if (!openHoursData || !timeZone) return null;
  // The store may not be there yet, hence the optional reads. The rows are worked out before the
  // flow is looked at, so an event order computes them without using them.
  const rows = getOpenHoursFormattedDate(
    openHoursData,
    timeZone,
    showFullData,
    isOrderTypeEnabled(store?.show_delivery),
    isOrderTypeEnabled(store?.show_collection),
    store?.holiday_opening_hours,
    texts,
  );
  return (
    <View role="table" aria-label={texts.OPEN_HOURS} {...setTestId(screenName, id)}>
      {isEventOrder ? (
        <EventOpenHours />
      ) : (
        rows?.map((row, position) => (
          <OpenHoursRow
            key={position}
            row={row}
            screenName={screenName}
            id={id}
            isLast={position === rows.length - 1}
          />
        ))
      )}
    </View>
  );
}
