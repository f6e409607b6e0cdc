/*
 * Shows the list components: a list with swipe-to-delete, a sectioned list, expandable rows and
 * tiles on a gradient. Two pieces of state drive the page, the dishes still left and the title of
 * the open topic, and both work with the displayed strings themselves instead of ids. Pressing a
 * row's button sets new state, and the lists redraw from it. The sectioned list reads the
 * constants directly, so deleting a dish above doesn't affect it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VExpandableView } from '#/K3VBaseModule/UI/CustomUI/K3VExpandableView/K3VExpandableView';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VPaginatedFlatList } from '#/K3VBaseModule/UI/CustomUI/K3VPaginatedFlatList/K3VPaginatedFlatList';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { ZedaraListComponent } from '#/K3VBaseModule/UI/CustomUI/ZedaraListComponent/ZedaraListComponent';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Section, State } from './Section';

/**
 * The names must be unique. They serve as list keys and as what deletion compares, so two equal
 * names would share a key and disappear together.
 */
const DISHES = ['Margherita', 'Diavola', 'Capricciosa', 'Quattro formaggi', 'Marinara'];
const PICTURE = 'https://pictures.yumvia.test/food/burger.svg';
/**
 * Used twice: whole as the second section of the sectioned list, and without its first entry for
 * the tiles. `slice(1)` leaves 'Groceries' with index 0 and 'Gifts' with index 1.
 */
const PICKS = ['Offers', 'Groceries', 'Gifts'];
/**
 * A title is also the React key and the mark of the open row, so two equal titles would open and
 * close as one.
 */
const TOPICS = ['Order not delivered', 'Something is missing'];

/**
 * The swipe opens to -100 and the hidden delete button is 100 wide, so the row stops where the
 * button is fully uncovered. Change the two numbers together. The visible row has its own
 * background because the button lies behind it and would otherwise show through.
 */
export function Lists() {
  const colors = useColors();
  // Starts from the constant but never alters it: `filter` builds a new array. Deleting 'Diavola'
  // leaves four dishes, and a fresh mount brings all five back.
  const [dishes, setDishes] = useState(DISHES);
  // Holds one title or `undefined`, which is why at most one topic is open. The first starts open;
  // pressing it again stores `undefined` and closes it, while pressing the other title moves the
  // opening there.
  const [open, setOpen] = useState<string | undefined>(TOPICS[0]);
  return (
    <>
      <Section title="K3VPaginatedFlatList">
        <View style={{ height: 200 }}>
          <K3VPaginatedFlatList
            data={dishes}
            keyExtractor={(dish) => dish}
            rightOpenValue={-100}
            swipeToOpenPercent={5}
            disableRightSwipe
            renderItem={({ item }) => (
              <View style={{ backgroundColor: colors.white }}>
                <K3VText style={{ paddingVertical: 14 }}>{item} (swipe to the left)</K3VText>
                <K3VDivider />
              </View>
            )}
            renderHiddenItem={({ item }) => (
              <K3VTouchableOpacity
                style={{
                  position: 'absolute',
                  top: 0,
                  bottom: 0,
                  right: 0,
                  width: 100,
                  alignItems: 'center',
                  justifyContent: 'center',
                  backgroundColor: colors.red,
                }}
                aria-label={`Delete ${item}`}
                onPress={() => setDishes(dishes.filter((dish) => dish !== item))}
              >
                <K3VText style={{ color: colors.defaultWhite }}>Delete</K3VText>
              </K3VTouchableOpacity>
            )}
          />
        </View>
      </Section>
      <Section title="K3VUniversalView">
        <State name={ELEMENT_TYPE.SECTION_FLATLIST}>
          <K3VUniversalView
            type={ELEMENT_TYPE.SECTION_FLATLIST}
            sections={[{ data: DISHES }, { data: PICKS }]}
            renderItem={({ item }) => (
              <K3VTouchableOpacity onPress={() => undefined}>
                <K3VText style={{ padding: 14 }}>{item}</K3VText>
              </K3VTouchableOpacity>
            )}
          />
        </State>
      </Section>
      <Section title="K3VExpandableView">
        {TOPICS.map((title) => (
          <K3VExpandableView
            key={title}
            data={{ title, isDropDownAvailable: true }}
            isExpanded={title === open}
            expandView={<K3VText style={{ padding: 20 }}>We are sorry. Tell us more.</K3VText>}
            onPress={() => setOpen(title === open ? undefined : title)}
          />
        ))}
      </Section>
      <Section title="ZedaraListComponent, K3VLinearGradient">
        <View style={{ flexDirection: 'row' }}>
          {PICKS.slice(1).map((labelVal, index) => (
            <View key={labelVal} style={{ flex: 1 }}>
              <K3VLinearGradient
                colors={[colors.greenLight, colors.redLight]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 1 }}
                style={{ borderRadius: 8, marginRight: 8, overflow: 'hidden' }}
              >
                <ZedaraListComponent
                  item={{ labelVal, imageUrl: { uri: PICTURE } }}
                  index={index}
                  screenName="gallery"
                  viewId={{}}
                  handleClick={() => undefined}
                />
              </K3VLinearGradient>
            </View>
          ))}
        </View>
      </Section>
    </>
  );
}
