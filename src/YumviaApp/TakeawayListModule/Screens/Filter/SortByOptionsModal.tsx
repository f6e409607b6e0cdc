/*
 * Shows the sort options of one list as radio rows, in a bottom sheet on mobile. A pick is logged,
 * stored under the list's key and applied to the list at once, and the sheet closes shortly after
 * so that the moved radio can be seen. The list comes from the route's parameters, and the marked
 * row is read back from the store. While the sheet is open it also locks the page and, on some
 * layouts, hides the feedback element.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hideFeedbackOnOverlay } from '#/AppModules/AppFeedbackModule/AppFeedbackActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import SelectIcon from '#/AppModules/QuickCheckoutModule/Components/SelectIcon';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isLandscapeMode, isMobileBrowser } from '#/K3VBaseModule/Utils/ScreenModes';
import { selectSortKeyOf, sortCuisinesAction } from '../../Components/Filter/listChoices';
import { useSortOptions } from '../../Components/Filter/useListOptions';
import { setFilterType } from '../../TakeawayFilterActions';
import { FILTER_TYPE, OTHER_LIST_FILTER } from '../../TakeawayListConstants';
import { VIEW_ID } from '../../TakeawayListViewIds';
import type { ListOption } from '../../Utils/optionTables';
import { useListBehind } from './useListBehind';

const screenName = SCREEN_OPTIONS.SORTING_OPTIONS_MODAL.route_name;
/** Long enough to see the radio move. */
const CLOSE_DELAY_MS = 100;

/**
 * Hides the feedback element while the sheet is open in landscape or in a mobile browser, and
 * brings it back afterwards.
 */
function useFeedbackHidden() {
  const dispatch = useAppDispatch();
  const modes = useScreenModes();
  const coversFeedback = isLandscapeMode(modes) || isMobileBrowser(modes);
  useEffect(() => {
    if (coversFeedback) dispatch(hideFeedbackOnOverlay(true));
    // Runs on leaving and also when coversFeedback changes, so turning from landscape to a layout
    // that isn't covered sends false at once. The void drops dispatch's result, because a cleanup
    // should return nothing.
    return () => void dispatch(hideFeedbackOnOverlay(false));
  }, [coversFeedback, dispatch]);
}

/** The sheet that sorts a brand's or a top-10 list. */
export default function SortByOptionsModal(props: ScreenProps<'sorting_options_modal'>) {
  const { navigation, route } = props;
  const texts = useTexts();
  const styles = useStyles();
  const store = useAppStore();
  const isWide = useIsWide();
  // A share of the current window, so it follows a rotation or resize: a height of 800 allows 520.
  // Options that don't fit scroll under the fixed header.
  const maxHeight = 0.65 * useWindowDimensions().height;
  const { bottom } = useSafeAreaInsets();
  // The key stands after the spread, so filterName decides it even if the parameters carry a
  // selectedFilterKey. The object is new on each render, so it would be a poor dependency for an
  // effect.
  const list = {
    ...route.params,
    selectedFilterKey: route.params?.filterName ?? OTHER_LIST_FILTER,
  };
  const sortKey = useAppSelector((state) => selectSortKeyOf(state, list));
  const isCollection = useAppSelector(selectSelectedTAOrderType) === ORDER_TYPE.COLLECTION;
  // A collected order has no delivery, so sorting by its fee is left out; the other options stay
  // in their order.
  const options = useSortOptions().filter(
    ({ key }) => !isCollection || key !== FILTER_TYPE.DELIVERY_FEE,
  );
  // Holds the pending close, and doubles as the sign that one has been started.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // If the sheet goes away before the delay is over, the timer is dropped and can't call
  // closeModal for a screen that is gone. Clearing undefined, when nothing was picked, does
  // nothing.
  useEffect(() => () => clearTimeout(closing.current), []);
  useListBehind(navigation);
  useFeedbackHidden();
  usePageLock(true);

  // A second press, while the sheet leaves, must not close the list as well.
  function closeModal() {
    // Both the header and the timer get here. If the header is pressed 50 ms after a pick, the
    // timer may still fire at 100 ms; by then the sheet has lost focus and the call does nothing.
    if (navigation.isFocused()) handleSafeGoBack(navigation);
  }

  // The option's key drives the store, while its title is what goes to tracking.
  function onSortSelected({ key, title }: ListOption) {
    logEvent(route.params?.analyticsScreenName, ANALYTICS_EVENTS.SORT_BY_BUTTON_CLICKED);
    // The choice must be stored before the list is sorted, because the sort below works from the
    // state and not from the option pressed.
    store.dispatch(setFilterType(key, true, list.selectedFilterKey));
    trackEvent(SEGMENT_EVENTS.SORT_BY, { sort_by: title });
    // The state is read from the store at this moment. A value taken during render would still
    // hold the previous sort.
    store.dispatch(sortCuisinesAction(store.getState(), list));
    // Only the first pick starts the timer. With picks at 0 and 60 ms both are applied and the
    // last one stands, but the sheet still closes at 100 ms.
    closing.current ??= setTimeout(closeModal, CLOSE_DELAY_MS);
  }

  // The whole header row closes the sheet, not just the cross. In each option the radio carries
  // the title as its accessible name and the visible text is hidden from screen readers, so the
  // title isn't read twice. Row and radio share one handler, so every way of picking takes the
  // same steps.
  return (
    <ModalWrapper
      webType={MODAL_TYPES.AUTO}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      aria-label={texts.SORT_BY}
    >
      <View style={[!isWide && styles.sheet, { maxHeight, paddingBottom: bottom + 12 }]}>
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.CLOSED_ICON}
          aria-label={`${texts.CLOSE}: ${texts.SORT_BY}`}
          style={styles.header}
          onPress={closeModal}
        >
          <K3VText screenName={screenName} id={VIEW_ID.CLOSED_ICON} style={styles.title}>
            {texts.SORT_BY}
          </K3VText>
          <View style={styles.close}>
            <K3VIcon icon={FONT_ICON.CLOSE} size={20} />
          </View>
        </K3VTouchableOpacity>
        <ScrollView role="radiogroup" aria-label={texts.SORT_BY}>
          {options.map((option) => (
            // Fingers and pointers press the row; keys and screen readers take the radio.
            <K3VTouchableOpacity
              key={option.key}
              screenName={screenName}
              id={VIEW_ID.SORTING_OPTIONS}
              role="none"
              accessible={false}
              focusable={false}
              style={styles.option}
              onPress={() => onSortSelected(option)}
            >
              <SelectIcon
                aria-label={option.title}
                selected={option.key === sortKey}
                showDisabledColor={false}
                onPress={() => onSortSelected(option)}
              />
              <K3VText
                aria-hidden
                style={[styles.label, option.key === sortKey && styles.selected]}
              >
                {option.title}
              </K3VText>
            </K3VTouchableOpacity>
          ))}
        </ScrollView>
      </View>
    </ModalWrapper>
  );
}

/**
 * The sheet's surface is used only on narrow screens. Option rows have a least height and not a
 * fixed one, so a title that wraps or is enlarged can make its row grow.
 */
const useStyles = makeStyles((colors) => ({
  sheet: sheetSurface(colors),
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    margin: 4,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 14,
  },
  title: typography('BOLD', 20),
  close: { padding: 6, borderRadius: 16, backgroundColor: colors.smoothDark },
  option: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
  },
  label: typography('REGULAR', 16),
  selected: typography('BOLD'),
}));
