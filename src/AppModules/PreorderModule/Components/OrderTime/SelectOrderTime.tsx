import { useEffect } from 'react';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectSelectedEventType } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { isOrderNowEvent } from '#/AppModules/EventOrderModule/Utils/isOrderNowEvent';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { CONSTANTS } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useOrderTimeStyle } from './orderTimeStyle';
import { Select } from './Select';
import { SelectDateAndTime } from './SelectDateAndTime';

const { ASAP } = ORDER_TYPE;
const { PRE_ORDER } = CONSTANTS;

interface SelectOrderTimeProps {
  /** "ASAP", a slot, or none. */
  readonly selectedPreOrder: string | null;
  /**
   * With "ASAP", a slot, or "PRE ORDER": then the host picks the slot. Where only a day is asked for
   * it is told so for each new handler, so keep the handler while its answer would be the same.
   */
  readonly onChange: (choice: string) => void;
  readonly isASAPPossible: boolean;
  readonly isPreorderAvailable: boolean;
  readonly isPreorderDisabled: boolean;
  readonly isPreOrderSelectDateOnly: boolean;
}

const selectIsEventOn = (state: RootState): boolean =>
  selectIsEventOrder(state) && isOrderNowEvent(selectSelectedEventType(state));

/** Asks when the order is wanted: as soon as possible, or on a day and at a time. */
export function SelectOrderTime({
  selectedPreOrder,
  onChange,
  isASAPPossible,
  isPreorderAvailable,
  isPreorderDisabled,
  isPreOrderSelectDateOnly: isDateOnly,
}: SelectOrderTimeProps) {
  const styles = useOrderTimeStyle();
  const texts = useTexts();
  const isEventOn = useAppSelector(selectIsEventOn);
  useEffect(() => {
    if (isDateOnly) onChange(PRE_ORDER);
  }, [isDateOnly, onChange]);

  const selected = selectedPreOrder !== ASAP || isDateOnly ? PRE_ORDER : ASAP;
  return (
    <Select aria-label={texts.WHEN_WOULD_YOU_LIKE_HAVE_YOUR_ORDER}>
      <Select.Title>{texts.WHEN_WOULD_YOU_LIKE_HAVE_YOUR_ORDER}</Select.Title>
      <View style={styles.options}>
        {!isDateOnly && (
          <Select.Option
            value={ASAP}
            label={isEventOn ? texts.ASAP : texts.SCHEDULE_NOW}
            subTitle={isASAPPossible ? undefined : ` (${texts.CURRENTLY_UNAVAILABLE})`}
            isDisabled={!isASAPPossible}
            selected={selected}
            onChange={onChange}
          />
        )}
        {!isPreorderDisabled && (
          <Select.Option
            value={PRE_ORDER}
            label={texts.SCHEDULE_FOR_LATER}
            isDisabled={!isPreorderAvailable}
            selected={selected}
            onChange={onChange}
          />
        )}
      </View>
      {!isPreorderDisabled && selected === PRE_ORDER && (
        <SelectDateAndTime
          selectedPreOrder={selectedPreOrder}
          isPreOrderSelectDateOnly={isDateOnly}
          onChange={onChange}
        />
      )}
    </Select>
  );
}
