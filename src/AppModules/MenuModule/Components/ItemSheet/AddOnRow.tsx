import { memo, type ReactNode } from 'react';
import { type Animated, View } from 'react-native';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreV3Status } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { arrowsChoose } from '#/platform/ui/roleKeys';
import type { AddOnGroupSection, AddOnOption } from '../../AddOnModels';
import { ADD_ON_TYPE } from '../../MenuConstants';
import { VIEW_ID } from '../../MenuViewIds';
import { useItemDetailStyle } from '../../Styles/ItemDetailStyle';
import { isNo, isRadio } from '../../Utils/AddOns/addOnKinds';
import {
  checkIsOptionalLabel,
  checkIsRequiredLabel,
  determineCategorySelection,
  isRequired,
} from '../../Utils/AddOns/groupRules';
import { nestedPath } from '../../Utils/AddOns/nestedAddOns';
import { isShowingAddonQuantityButton } from '../../Utils/AddOns/quantities';
import { AddOnGroupHint, useGroupWords } from './AddOnGroupHint';
import { AddOnItem } from './AddOnItem';
import { HalfAndHalfToggles } from './HalfAndHalfToggles';
import { NewAddOnQuantityButton } from './NewAddOnQuantityButton';
import { OptionalLabel } from './OptionalLabel';
import type { Direction } from './QuantityStepper';
import { RequiredLabel } from './RequiredLabel';
import { useNestedGroups } from './useNestedGroups';

interface RowContext {
  readonly currency: string;
  readonly screenName?: string;
  readonly isTAClosed?: boolean;
  /** The item's own add-on at the root of the choices, and how far below it this is. */
  readonly itemId: LooseNumber | undefined;
  readonly level: number;
}

interface RowProps extends RowContext {
  readonly addOn: AddOnOption;
  /** The path under which its own choices are kept. */
  readonly parentId: string;
  readonly index: number;
  /** While its group lacks a choice: runs through the rows and moves them. */
  readonly wave?: Animated.Value;
  /** Must stay the same functions, or every row is drawn again. */
  readonly onPress: (addOn: AddOnOption, position?: string) => void;
  readonly onQuantity: (quantity: number, direction: Direction, addOn: AddOnOption) => void;
}

interface AddOnRowProps extends RowProps {
  readonly group: AddOnGroupSection;
}

const opensGroups = ({ modifier, selections, next_moves }: AddOnOption) =>
  !isNo(modifier) && (isArrayNonEmpty(selections) || isArrayNonEmpty(next_moves));

/** An add-on to choose, with its quantity, its halves and the choices that open under it. */
export function AddOnRow({ group, ...row }: AddOnRowProps) {
  const { addOn } = row;
  const hasQuantity =
    addOn.isSelected && !isRadio(addOn) && isShowingAddonQuantityButton(addOn.maximum, group);
  return <Row {...row} group={hasQuantity ? group : undefined} />;
}

// The groups under an add-on are made anew with every choice, most of their rows with the same content.
const Row = memo(function Row({
  addOn,
  group,
  parentId,
  index,
  wave,
  onPress,
  onQuantity,
  ...context
}: RowProps & { readonly group?: AddOnGroupSection }) {
  const styles = useItemDetailStyle();
  const { screenName, currency, isTAClosed } = context;
  const hasGroups = addOn.isSelected && opensGroups(addOn);
  // Only a dish has halves, not what goes into one of its add-ons.
  const isHalfAndHalf = context.level === 0 && addOn.isHalfAndHalf;
  return (
    <>
      <K3VTouchableOpacity
        screenName={screenName}
        id={`${VIEW_ID.ADD_ON_CHECKBOX}${addOn.name}`}
        {...(isRadio(addOn) ? { role: 'radio', ...arrowsChoose } : { role: 'checkbox' })}
        aria-checked={Boolean(addOn.isSelected)}
        style={styles.addOnPress}
        onPress={() => onPress(addOn)}
      >
        <AddOnItem
          addOn={addOn}
          currency={currency}
          screenName={screenName}
          isHalfAndHalf={isHalfAndHalf}
          wave={wave}
          index={index}
        />
      </K3VTouchableOpacity>
      {(group || hasGroups) && (
        <View>
          {hasGroups && <View style={styles.addOnBorderStyle} />}
          {group && (
            <NewAddOnQuantityButton
              addOnItem={addOn}
              addonItemGroup={group}
              setQuantity={onQuantity}
              isTAClosed={isTAClosed}
              screenName={screenName}
            />
          )}
          {hasGroups && (
            <NewNestedMenuItemDetails {...context} itemDetail={addOn} parentId={parentId} />
          )}
        </View>
      )}
      {isHalfAndHalf && addOn.type === ADD_ON_TYPE.MULTI && (
        <HalfAndHalfToggles addOn={addOn} onPress={onPress} />
      )}
    </>
  );
}, isDeepEqual);

function NestedGroup({ group, children }: { group: AddOnGroupSection; children: ReactNode }) {
  const { name: title, data, minimum, maximum } = group;
  const words = useGroupWords({ title, data }, checkIsRequiredLabel(minimum), {
    minimum,
    maximum,
  });
  return <View {...words}>{children}</View>;
}

interface NestedProps extends RowContext {
  readonly itemDetail: AddOnOption;
  readonly parentId: string;
}

/** The groups under a chosen add-on; in their rows, the ones under those. */
function NewNestedMenuItemDetails({ itemDetail, parentId, ...context }: NestedProps) {
  const styles = useItemDetailStyle();
  const v3Status = useAppSelector(selectStoreV3Status);
  const { groups, onPress, onQuantity } = useNestedGroups(itemDetail, { ...context, parentId });
  const { screenName, level } = context;
  return (
    <View style={styles.nestedAddonContainer}>
      {groups.map((group) => {
        const title = { screenName, description: group.name, isNestedTitle: true };
        const isSatisfied = determineCategorySelection(group, false, v3Status);
        return (
          <NestedGroup key={group.categoryIndex} group={group}>
            <View style={styles.nestedAddonCategoryName}>
              {checkIsRequiredLabel(group.minimum) && (
                <RequiredLabel
                  {...title}
                  addOnType={group.addOnType ?? isRequired(group)}
                  isAddOnSelected={isSatisfied}
                  showRequiredWarning={!isSatisfied}
                />
              )}
              {checkIsOptionalLabel(group.minimum) && <OptionalLabel {...title} />}
              <AddOnGroupHint
                minimum={group.minimum}
                maximum={group.maximum}
                screenName={screenName}
                isNested
              />
            </View>
            {group.data.map((addOn, index) => (
              <AddOnRow
                key={addOn.id}
                {...context}
                addOn={addOn}
                group={group}
                index={index}
                parentId={nestedPath(parentId, addOn)}
                level={level + 1}
                onPress={onPress}
                onQuantity={onQuantity}
              />
            ))}
          </NestedGroup>
        );
      })}
    </View>
  );
}
