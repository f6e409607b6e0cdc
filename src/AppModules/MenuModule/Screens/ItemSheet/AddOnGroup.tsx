/*
 * Draws one group of add-ons: its label, the hint on how many to choose, the modifier buttons and
 * a row for each add-on. The group keeps no choice of its own. Whether its demand is met is worked
 * out from `section` at each render, and presses go up through the callbacks. That result also
 * decides whether the rows take part in the warning. The component is memoised, so a redraw of the
 * list passes it by while its props keep their identity.
 */
import { memo, useEffect, useRef } from 'react';
import { type Animated, View, type ViewInstance } from 'react-native';
import type { QuantityDirection } from '#/AppModules/BasketModule/BasketModels';
import type { AddOnGroupSection, AddOnOption } from '../../AddOnModels';
import {
  AddOnGroupHint,
  titleOfGroup,
  useGroupWords,
} from '../../Components/ItemSheet/AddOnGroupHint';
import { AddOnRow } from '../../Components/ItemSheet/AddOnRow';
import { ModifierButtons } from '../../Components/ItemSheet/ModifierButtons';
import { OptionalLabel } from '../../Components/ItemSheet/OptionalLabel';
import { RequiredLabel } from '../../Components/ItemSheet/RequiredLabel';
import type { V3Status } from '../../Utils/AddOns/addOnKinds';
import {
  checkIsOptionalLabel,
  checkIsRequiredLabel,
  checkSingleAddonV2menu,
  determineCategorySelection,
  isRequired,
} from '../../Utils/AddOns/groupRules';
import { SHEET } from './sheetItem';

interface AddOnGroupProps {
  readonly section: AddOnGroupSection;
  readonly index: number;
  readonly v3Status: V3Status;
  readonly currency: string;
  readonly isClosed: boolean;
  /** Groups that lack a choice stand out. */
  readonly isWarning: boolean;
  readonly isBlinking: boolean;
  /** Another one with each press that this group has kept from adding the dish. */
  readonly pointer?: object;
  /**
   * One value shared by the whole list; it reaches the rows only of groups that still lack a
   * choice.
   */
  readonly wave: Animated.Value;
  readonly onBlinkEnd: () => void;
  readonly onPress: (addOn: AddOnOption, position?: string) => void;
  readonly onQuantity: (quantity: number, direction: QuantityDirection, addOn: AddOnOption) => void;
  readonly onModifier: (section: AddOnGroupSection, name: string) => void;
  /**
   * Place 0 is the sheet's header, so the group at index 0 reports as place 1.
   */
  readonly onHeight: (place: number, height: number) => void;
}

/** What a group is called, how many of it one may or must choose, and its add-ons. */
export const AddOnGroup = memo(function AddOnGroup({
  section,
  index,
  v3Status,
  ...props
}: AddOnGroupProps) {
  const { data, minimum, maximum, modifier, modifierList } = section;
  const takesOne = checkSingleAddonV2menu(data, v3Status);
  // A group that takes exactly one add-on demands a choice whatever `isRequired` says of it.
  const demandsChoice = takesOne || isRequired(section);
  const isSatisfied = determineCategorySelection(section, false, v3Status);
  // All three must hold. Once a choice is made the rows of this group stop waving, even while the
  // warning stays on for others.
  const isLacking = props.isWarning && demandsChoice && !isSatisfied;
  const title = titleOfGroup(section);
  const label = { screenName: SHEET, description: title };
  const words = useGroupWords({ title, data }, demandsChoice, { minimum, maximum, takesOne });
  const area = useRef<ViewInstance>(null);
  const { pointer } = props;
  // Depends on the object's identity, not on its content: a new pointer to the same group brings
  // the focus back, while a redraw with the old one leaves the focus where the user has moved it.
  useEffect(() => {
    // The view's `tabIndex` of -1 lets code focus it without making it a stop for the Tab key.
    if (pointer) area.current?.focus();
  }, [pointer]);
  // The required label goes first; the optional one is considered only when that doesn't apply,
  // and a group may end up with neither.
  return (
    <View
      ref={area}
      tabIndex={-1}
      {...words}
      onLayout={({ nativeEvent }) => props.onHeight(index + 1, nativeEvent.layout.height)}
    >
      {takesOne || checkIsRequiredLabel(minimum) ? (
        <RequiredLabel
          {...label}
          addOnType={demandsChoice}
          isAddOnSelected={isSatisfied}
          showRequiredWarning={props.isWarning}
          isBlink={props.isBlinking}
          onChangeIsBlink={props.onBlinkEnd}
        />
      ) : (
        checkIsOptionalLabel(minimum) && <OptionalLabel {...label} />
      )}
      <AddOnGroupHint screenName={SHEET} minimum={minimum} maximum={maximum} takesOne={takesOne} />
      <ModifierButtons
        screenName={SHEET}
        modifierList={modifierList}
        modifier={modifier}
        onPress={(button) => props.onModifier(section, button)}
      />
      {data.map((addOn, row) => (
        <AddOnRow
          key={addOn.id}
          addOn={addOn}
          group={section}
          index={row}
          itemId={addOn.id}
          parentId={`${addOn.id}#`}
          level={0}
          currency={props.currency}
          screenName={SHEET}
          isTAClosed={props.isClosed}
          wave={isLacking ? props.wave : undefined}
          onPress={props.onPress}
          onQuantity={props.onQuantity}
        />
      ))}
    </View>
  );
});
