/*
 * Shows the saved addresses from the store as a list, or else a skeleton, a failure with a retry,
 * or an empty view, as selectAddressBookLook decides. useAddressBook supplies the handlers for
 * adding, editing, refreshing and deleting. Deleting takes two steps: a row calls askToDelete, and
 * the modal stands for as long as addressToDelete is set, with deleteAddress behind its yes and
 * keepAddress behind every other way out. On narrow screens the title and the add button sit in
 * the navigation header, on wide ones in the page.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { SCREEN_NAME, VIEW_ID } from '#/AppModules/ProfileModule/ProfileViewIds';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import {
  HiddenDelete,
  swipeToDelete,
} from '#/K3VBaseModule/UI/CustomUI/K3VPaginatedFlatList/HiddenDelete';
import { K3VPaginatedFlatList } from '#/K3VBaseModule/UI/CustomUI/K3VPaginatedFlatList/K3VPaginatedFlatList';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { Screen, useListFrame } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { getAddressAction } from '../../AddressActions';
import { addressFormaterSelector } from '../../AddressConfigSelectors';
import type { AddressRecord } from '../../AddressModels';
import { selectAddressBookLook, selectSavedAddress } from '../../AddressSelectors';
import { getFormattedFullAddress } from '../../Utils/addressLines';
import { AddressBookSkeleton } from './AddressBookSkeleton';
import { DeliveryAddressItem } from './DeliveryAddressItem';
import { useAddressBook } from './useAddressBook';

const SCREEN = SCREEN_NAME.DELIVERY_ADDRESS;

/**
 * An address without a valid id goes by its position, so the third one gets "2" and its key shifts
 * when an earlier address goes. The list and the swipe button must both use this function, since
 * the button finds its row by the same key.
 */
const keyOf = ({ id }: AddressRecord, index: number) => String(isValidString(id) ? id : index);

/** The address book: of the account, or of this device while nobody is signed in. */
export default function DeliveryAddressScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const isWide = useIsWide();
  // Frames the list alone; the other looks get the same width of 960 from Screen.
  const frame = useListFrame({ columnWidth: 960 });
  // Can be undefined before there is anything saved, which is why the list needs both this and the
  // look 'filled'.
  const addresses = useAppSelector(selectSavedAddress)?.data;
  const look = useAppSelector(selectAddressBookLook);
  const templates = useAppSelector(addressFormaterSelector);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const book = useAddressBook();
  const { handleAddAddress } = book;

  useEffect(() => logScreen(ANALYTICS_SCREENS.DELIVERY_ADDRESS), []);
  // Runs on opening and again when the user signs in. While nobody is signed in nothing is
  // requested, and the screen shows what the store already holds.
  useEffect(() => {
    if (isSignedIn) dispatch(getAddressAction());
  }, [isSignedIn, dispatch]);
  // Lets the header button call the newest handleAddAddress without listing it as a dependency;
  // otherwise each new handler would set the navigation options again.
  const add = useEffectEvent(handleAddAddress);
  useEffect(() => {
    navigation.setOptions({
      headerTitle: texts.ADDRESS_BOOK,
      // On a wide screen this yields false, which renders nothing, because WideHeader has its own
      // add button. The arrow around add keeps the effect event from being handed to another
      // component.
      headerRight: () => !isWide && <AddIcon onPress={() => add()} />,
    });
  }, [navigation, texts, isWide]);

  // Used both as the list's header and above the other looks, so a wide screen keeps its title and
  // add button while loading, after a failure and when empty.
  const header = isWide ? <WideHeader onAdd={handleAddAddress} /> : null;
  // Rows, test ids and the modal all take their line from here, so the user confirms the same text
  // that the row showed.
  const lineOf = (address: AddressRecord) => getFormattedFullAddress(address, templates);

  // The list's key changes with isWide to mount it anew, because React Native's FlatList can't
  // change numColumns while mounted. disableLeftSwipe stands after the spread of swipeToDelete so
  // that it wins over a value from there. Wide cards have no hidden button and are deleted through
  // their visible one.
  return (
    <AccountWrapper screenName="delivery_address">
      <MetaTagsWeb page="delivery_address" />
      <K3VView screenName={SCREEN} id={VIEW_ID.ADDRESS_VIEW} style={styles.fill}>
        {addresses && look === 'filled' ? (
          <K3VPaginatedFlatList
            {...setTestId(SCREEN, VIEW_ID.NOTIFICATIONS_LIST_ITEM)}
            key={String(isWide)}
            style={frame.style}
            contentContainerStyle={isWide ? frame.contentContainerStyle : undefined}
            ListHeaderComponent={header}
            data={addresses}
            numColumns={isWide ? 2 : 1}
            keyExtractor={keyOf}
            screenName={SCREEN}
            showsVerticalScrollIndicator={false}
            onRefresh={book.refresh}
            {...swipeToDelete}
            disableLeftSwipe={isWide}
            renderItem={({ item }) => (
              <DeliveryAddressItem
                item={item}
                address={lineOf(item)}
                handleAddressClickedAction={book.editAddress}
                handleDeleteOption={book.askToDelete}
              />
            )}
            renderHiddenItem={
              isWide
                ? undefined
                : ({ item, index }, rows) => (
                    <HiddenDelete
                      screenName={SCREEN}
                      areaId={VIEW_ID.DELETE_ADDRESS}
                      id={lineOf(item) + VIEW_ID.DELETE_ADDRESS}
                      titleId={VIEW_ID.DELETE_TEXT}
                      onPress={() => {
                        // Closes the swiped row first, so it isn't left open if the user then
                        // answers no. The ?. covers a key under which no row is registered.
                        rows[keyOf(item, index)]?.closeRow();
                        // Only opens the question; the address stays until the modal's yes.
                        book.askToDelete(item);
                      }}
                    />
                  )
            }
          />
        ) : (
          <Screen columnWidth={960}>
            {header}
            {look === 'loading' && <AddressBookSkeleton isWide={isWide} />}
            {look === 'failed' && <FailedView onRetry={book.refresh} />}
            {look === 'empty' && (
              <K3VView
                screenName={SCREEN}
                id={VIEW_ID.NO_ADDRESS_AVAILABLE_VIEW}
                style={styles.fill}
              >
                <EmptyView icon={FONT_ICON.MAP_STOKE} title={texts.NO_ADDRESS_AVAILABLE} />
              </K3VView>
            )}
          </Screen>
        )}
        <K3VModal
          isVisible={book.addressToDelete !== undefined}
          screenName={SCREEN}
          titleId={VIEW_ID.DELETE_ADDRESS_MODAL}
          title={texts.DELETE_ADDRESS_ALERT_MSG}
          description={book.addressToDelete && lineOf(book.addressToDelete)}
          positiveButtonText={texts.YES}
          positiveButtonClicked={book.deleteAddress}
          negativeButtonText={texts.NO}
          negativeButtonClicked={book.keepAddress}
          requestClose={book.keepAddress}
        />
      </K3VView>
    </AccountWrapper>
  );
}

/**
 * The button shows an icon without text, so aria-label gives screen readers its name.
 */
function AddIcon({ onPress }: { readonly onPress: () => void }) {
  const styles = useStyles();
  const texts = useTexts();
  const { black } = useColors();
  return (
    <K3VTouchableOpacity
      aria-label={texts.ADDRESS_FORM_ADD_ADDRESS}
      onPress={onPress}
      style={styles.addIcon}
    >
      <K3VIcon screenName={SCREEN} id={VIEW_ID.PLUS} name={FONT_ICON.ADD} size={26} color={black} />
    </K3VTouchableOpacity>
  );
}

/**
 * For wide screens only. Within the filled list it is the list's header and scrolls away with the
 * cards.
 */
function WideHeader({ onAdd }: { readonly onAdd: () => void }) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View style={styles.header}>
      <K3VText
        role="heading"
        aria-level={1}
        screenName={SCREEN}
        id={VIEW_ID.ADDRESS_BOOK_TITLE}
        style={styles.title}
      >
        {texts.ADDRESS_BOOK}
      </K3VText>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.ADD_ADDRESS_TOUCHABLE}
        onPress={onAdd}
        style={styles.addLink}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.ADD_ADDRESS} style={styles.addTitle}>
          {texts.ADDRESS_FORM_ADD_ADDRESS}
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

/**
 * The header's horizontal margin of 8 equals the margin around each card, so the title lines up
 * with the cards' left edge. Both add buttons take their minimum height from SMALLEST_TARGET,
 * which keeps them large enough to press whatever the size of their icon or text.
 */
const useStyles = makeStyles((colors) => ({
  fill: { flex: 1 },
  addIcon: { minHeight: SMALLEST_TARGET, justifyContent: 'center', paddingHorizontal: 16 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 8,
    paddingVertical: 16,
  },
  title: { ...typography('BOLD', 22), textTransform: 'uppercase' },
  addLink: {
    minHeight: SMALLEST_TARGET,
    justifyContent: 'center',
    paddingHorizontal: 22,
    borderRadius: 22,
    backgroundColor: colors.primaryColor,
  },
  addTitle: { ...typography('BOLD', 15), color: colors.buttonTextColor },
}));
