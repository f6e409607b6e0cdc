/*
 * Shows the full page of cuisines with a search field, a reset button and an apply button. The
 * store holds the cuisines in force, while the page keeps its own copy of the ticks, which starts
 * from them and is written back on leaving through the card. Searching goes through the store too:
 * typing dispatches an action, and the results come back by a selector. The list being filtered is
 * rebuilt from the route's parameters, so every step acts on the list that opened the page.
 */
import { useLayoutEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { searchElementMethodAction } from '../../TakeawayFilterActions';
import { SCREEN_NAME, SEARCH_TYPE } from '../../TakeawayListConstants';
import type { FilteredList } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { CuisineSearchInput } from '../CuisineSearchInput';
import { filterSteps } from '../Filter/filterSteps';
import { selectCuisinesOf, toggled } from '../Filter/listChoices';
import { SectionButton } from '../Filter/SectionButton';
import { CuisineGrid } from './CuisineGrid';
import { useCuisineList } from './useCuisineList';

const screenName = SCREEN_NAME.CUISINES_SCREEN;
/**
 * The top and sides are inset on every platform; the bottom edge is added everywhere except on
 * Android.
 */
const EDGES = ['left', 'right', 'top'] as const;

/** All cuisines. Ticks count only with "apply" or the card's own way back; the system's drops them. */
export function Cuisine({ navigation, route: { params } }: ScreenProps<'cuisine_screen_modal'>) {
  const texts = useTexts();
  const styles = useStyles();
  const store = useAppStore();
  // The route carries the filter key as filterTypeValue, and the selectors and steps get it as
  // selectedFilterKey. Without parameters the spread adds nothing and the key is undefined.
  const list: FilteredList = { ...params, selectedFilterKey: params?.filterTypeValue };
  const steps = filterSteps(store, list);
  const all = useCuisineList(list);
  // What the store holds now, as against the ticks on this page, which may have moved on since.
  const held = useAppSelector((state) => selectCuisinesOf(state, list));
  const found = useAppSelector((state) => state.takeawayListReducer.filteredElementArray);
  // Only the first render reads the initial value, so a later change of the held cuisines leaves
  // the ticks as they are.
  const [ticked, setTicked] = useState(held);
  const [text, setText] = useState('');
  // With an empty field, or before any results exist, the whole list shows. An empty result array
  // is truthy, so a search that finds nothing gives an empty list and the message for it, not the
  // whole list.
  const shown = (text && found) || all;
  // A layout effect hides the navigator's header before the screen is painted, so it does not
  // flash above the card's own.
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);

  // Searches the whole list each time and not the last results, so deleting a letter widens the
  // search again. The clear button comes through here with an empty string.
  function handleTextChange(typed: string) {
    setText(typed);
    // Read from the store at the moment of typing, which spares the page a subscription to the
    // order type.
    const orderType = selectSelectedTAOrderType(store.getState());
    store.dispatch(searchElementMethodAction(all, typed, SEARCH_TYPE.CUISINES_FILTER, orderType));
  }

  // Serves both the card's back arrow and the apply button, so the two have the same effect. The
  // ticks are applied before the page is left.
  function handleLeftPressAction() {
    // Once the page has lost focus, a further press neither applies the ticks nor goes back again.
    if (!navigation.isFocused()) return;
    steps.applyCuisines(ticked);
    handleSafeGoBack(navigation);
  }

  // Acts at once, without waiting for apply, and leaves the page open and the search text in
  // place. Its button shows while either the store or the page has a cuisine: with two held and
  // both just unticked, 2 + 0 still shows it.
  function handleResetAction() {
    steps.resetCuisinePage();
    setTicked([]);
  }

  const button = { screenName, hitSlop: 20 };
  return (
    <SafeAreaView edges={isAndroid() ? EDGES : [...EDGES, 'bottom']} style={styles.page}>
      <Card
        screenName={screenName}
        radius="none"
        style={styles.page}
        title={texts.CUISINE_HEADER}
        showBack
        onRequestBack={handleLeftPressAction}
        headerButton={
          held.length + ticked.length > 0 && (
            <SectionButton {...button} id={VIEW_ID.RESET_BUTTON} onPress={handleResetAction}>
              {texts.RESET_ALL}
            </SectionButton>
          )
        }
        searchComponent={
          <CuisineSearchInput
            textValue={text}
            placeholderText={texts.SEARCH_CUISINES}
            handleTextChange={handleTextChange}
            onClear={() => handleTextChange('')}
          />
        }
        footer={
          <Button {...button} id={VIEW_ID.APPLY_BUTTON} onPress={handleLeftPressAction}>
            {texts.APPLY}
          </Button>
        }
      >
        <KeyboardAwareScrollView bottomOffset={30} style={styles.body}>
          {shown.length > 0 ? (
            <CuisineGrid
              cuisines={shown}
              ticked={ticked}
              isFullScreen
              place={params}
              steps={steps}
              onToggle={(name) => setTicked((names) => toggled(names, name))}
            />
          ) : (
            <K3VText
              screenName={screenName}
              id={VIEW_ID.EMPTY_MENU_TEXT}
              role="status"
              style={styles.empty}
            >
              {texts.EMPTY_SEARCH_RESULT}
            </K3VText>
          )}
        </KeyboardAwareScrollView>
      </Card>
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  // With a height of its own, the grid scrolls between the field and the button.
  body: { flexGrow: 1, height: 0 },
  empty: {
    ...typography('REGULAR', 16),
    marginTop: 30,
    textAlign: 'center',
    color: colors.textGrey,
  },
}));
