/*
 * Draws the account menu, either as a screen of its own or beside a page. Store values and the
 * collapsed state of the More card go into `useOptionLists`, whose lists the `AccountOptions`
 * cards draw. Presses on those cards and on the profile card come back through one handler from
 * `useOptionPress`, which is given two callbacks for what happens here: toggling the More card and
 * asking about the sign-out. `useMoreCard` owns the scroll position and the collapsed flag, so it
 * has to run before the hooks that take them.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { selectLossBySignOut } from '#/AppModules/BasketModule/Utils/leftBasket';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { getYumviaLogoStatus } from '#/K3VBaseModule/Config/FeatureGates/LogoGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectGuestUserProfile,
  selectHasUserLoggedIn,
  selectInitialConfigWeb,
  selectIsGuestUser,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { column } from '#/K3VBaseModule/UI/Theme/column';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getCountryCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isWebBrowserForMobileAndTabletPortrait } from '#/K3VBaseModule/Utils/ScreenModes';
import { SideMenuVersion } from '#/Navigation/Menu/SideMenuVersion';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { selectPhoneNumberTypeToggle } from '../ProfileSelectors';
import { isVersionClickEnabled } from '../Utils/accountRules';
import { AccountOptions } from './AccountOptions';
import { ProfileCard } from './ProfileCard';
import { useOptionLists } from './useOptionLists';
import { useOptionPress } from './useOptionPress';
import { useSignOut } from './useSignOut';

/**
 * Both properties are optional, so `<Account />` alone is a valid use. Of the navigation object
 * only `setOptions` is asked for, as that is all the screen calls on it.
 */
interface AccountProps {
  /** Without it the menu stands beside a page. */
  readonly navigation?: Pick<ScreenNavigation, 'setOptions'>;
  /** The route of that page. */
  readonly selectedScreen?: string;
}

/**
 * Distance kept between the top of the visible area and the More card when the page scrolls to it:
 * a card placed at 640 makes the page scroll to 540.
 */
const ABOVE_MORE = 100;
const TAPS_TO_CONFIGURATOR = 5;
const HALF = { width: '50%', alignSelf: 'center' } as const;

function Version() {
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const held = useAppSelector(({ profileState }) => profileState.profileResponse);
  const gates = useAppSelector(selectCountryBaseFeatureGateResponse);
  const site = useAppSelector(selectInitialConfigWeb);
  const showsPoweredBy = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.show_powered_by_yumvia_logo,
  );
  // A ref and not state, because nothing drawn depends on the count and a tap needn't redraw. It
  // has no time limit: taps add up for as long as the component stays mounted.
  const taps = useRef(0);
  function tap() {
    taps.current += 1;
    // Taps one to four end here. The fifth sets the count back to zero before it navigates, so
    // opening the configurator again takes another five.
    if (taps.current < TAPS_TO_CONFIGURATOR) return;
    taps.current = 0;
    handleNavigation(SCREEN_OPTIONS.CONFIGURATOR.route_name);
  }
  return (
    <SideMenuVersion
      yumvia_logo={getYumviaLogoStatus(gates?.yumvia_logo)}
      isMobileDevice={!isWeb()}
      websiteLogoUrl={site?.images?.websiteLogoUrl}
      showPoweredByYumviaLogo={Boolean(showsPoweredBy)}
      disabled={!isVersionClickEnabled(isSignedIn, held)}
      handleVersion={tap}
    />
  );
}

/** The More card, which shows its entries below the fold: opening it scrolls there. */
function useMoreCard() {
  const isNarrowSite = isWebBrowserForMobileAndTabletPortrait(useScreenModes());
  // Null until the scroll view is mounted, which is why `toggle` calls it with `?.`.
  const page = useRef<ScrollViewInstance>(null);
  // Written by `place` at each layout of the card and read only when the card opens, so a ref is
  // enough. Before the first layout it is 0.
  const top = useRef(0);
  const [isCollapsed, setIsCollapsed] = useState(true);
  return {
    page,
    isCollapsed,
    // Unlike `toggle`, this neither scrolls nor depends on the current state, so calling it on a
    // collapsed card changes nothing. It is handed to `useSignOut`.
    collapse: () => setIsCollapsed(true),
    place: (y: number) => {
      top.current = y;
    },
    toggle() {
      // `isCollapsed` is the value of the current render, so true means that the card is about to
      // open. A narrow site scrolls to just above the card, other screens to the end of the page.
      // Closing doesn't scroll.
      if (isCollapsed && isNarrowSite) page.current?.scrollTo({ y: top.current - ABOVE_MORE });
      else if (isCollapsed) page.current?.scrollToEnd();
      setIsCollapsed(!isCollapsed);
    },
  };
}

/**
 * Mounted only while the question is being asked, which is why `isVisible` is constant: the parent
 * closes the dialog by no longer drawing it. Anything that stops the sign-out must therefore go
 * through `onClose`.
 */
function SignOutDialog(props: { readonly onClose: () => void; readonly signOut: () => void }) {
  const texts = useTexts();
  const isWide = useIsWide();
  const isGuest = useAppSelector(selectIsGuestUser);
  // A text about what the sign-out costs the user, such as the emptying of a filled basket. When
  // there is one, it goes on a line of its own below the question.
  const loss = useAppSelector(selectLossBySignOut);
  const question = isGuest ? texts.LOGOUT_MESSAGE_GUEST : texts.LOGOUT_MESSAGE;
  return (
    <K3VModal
      isVisible
      title={texts.LOGOUT}
      description={loss ? `${question}\n${loss}` : question}
      positiveButtonText={texts.YES}
      negativeButtonText={texts.NO}
      modalContainerStyle={isWide && HALF}
      requestClose={props.onClose}
      negativeButtonClicked={props.onClose}
      positiveButtonClicked={() => {
        // Closing is asked for first, so the dialog goes away however the sign-out ends.
        props.onClose();
        props.signOut();
      }}
    />
  );
}

/** The menu of all that belongs to the user: his pages, help, settings and the way out. */
export default function Account({ navigation, selectedScreen }: AccountProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const profile = useAppSelector(selectUserResponse);
  const guestProfile = useAppSelector(selectGuestUserProfile);
  const countryIso = useAppSelector(selectCountryIso);
  const phoneNumberV2 = useAppSelector(selectPhoneNumberTypeToggle);
  const isNewDineInFlow = useAppSelector(selectIsNewDineInFlow);
  // A missing list counts as an empty one. `Object.keys` gives a length for an array as well as
  // for an object keyed by store.
  const hasPartners = useAppSelector(
    ({ appConfiguratorState }) =>
      Object.keys(appConfiguratorState.stores_for_partner_login ?? []).length > 0,
  );
  const more = useMoreCard();
  const [isAsking, setIsAsking] = useState(false);
  const lists = useOptionLists(selectedScreen, more.isCollapsed);
  const signOut = useSignOut(more.collapse);
  // A press on More or on the sign-out entry opens no page: it ends in one of these two callbacks.
  // Asking only shows the dialog; `signOut` itself runs from the YES button.
  const press = useOptionPress({ toggleMore: more.toggle, askToSignOut: () => setIsAsking(true) });

  // At a table there are no tabs: the header has the only way back.
  useEffect(() => {
    if (isNewDineInFlow) navigation?.setOptions({ headerShown: true });
  }, [isNewDineInFlow, navigation]);

  // At a table only the `more` list is drawn, without profile card, other lists or version.
  // `isHide` and `onLayout` are left out too, since there is no collapsing and no place to scroll
  // to.
  const cards = isNewDineInFlow ? (
    <AccountOptions data={lists.more} onPress={press} />
  ) : (
    <>
      <ProfileCard
        isUserLoggedIn={isSignedIn}
        profile={profile}
        guestUserProfile={guestProfile}
        countryIso={countryIso}
        countryCode={getCountryCode(countryIso)}
        isLandscapeTabletWebDevice={isWide}
        phoneNumberV2={phoneNumberV2}
        onPress={(key) => press({ key })}
      />
      <AccountOptions data={lists.promotion} onPress={press} showIntegrations={hasPartners} />
      {lists.support && <AccountOptions data={lists.support} onPress={press} />}
      <AccountOptions
        data={lists.more}
        isHide={more.isCollapsed}
        onPress={press}
        onLayout={({ nativeEvent }) => more.place(nativeEvent.layout.y)}
      />
      <Version />
    </>
  );
  // Inside this function the name hides the imported theme style `column`. The styles at the end
  // of the module still spread the imported one.
  const column = <View style={styles.column}>{cards}</View>;
  // Wide screens get the bare column; others get it inside `K3VWebContainer`, along with the cart
  // button. The dialog and the button are siblings of the scroll view, so they don't scroll away
  // with the cards.
  return (
    <>
      <SafeAreaView edges={['left', 'right']} style={styles.page}>
        <ScrollView ref={more.page} showsVerticalScrollIndicator={false}>
          {isWide ? column : <K3VWebContainer>{column}</K3VWebContainer>}
        </ScrollView>
      </SafeAreaView>
      {isAsking && <SignOutDialog onClose={() => setIsAsking(false)} signOut={signOut} />}
      {!isWide && <ViewCartButton screenName="Account" handleBasketNavigation={!isCustomerApp()} />}
    </>
  );
}

/**
 * The theme's column is spread first, so the padding of 12 wins over one that it may bring.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  column: { ...column, padding: 12 },
}));
