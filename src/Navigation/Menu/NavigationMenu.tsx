/*
 * Draws the row of section links in the wide header. The entries come from menuEntries, fed by
 * useMenuInputs, and a press goes to the handler from useMenuPress. For each entry the render
 * works out two destinations: the one the link shows and preloads, and the one the press handler
 * receives, which differ when sign-in is needed. useTightRow measures the row and drops the icons
 * when the full row doesn't fit.
 */
import { ScrollView, Text, View } from 'react-native';
import { isNewBadgeExpired } from '#/AppModules/Top10Module/newBadge';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { preloadRoute } from '#/K3VBaseModule/Navigation/preloadRoute';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useLocationParams } from '#/K3VBaseModule/Navigation/useLocationParams';
import { isLandingHome } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { selectEnableMfeOnGiftCard } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { AnimatedBadge } from '../Header/AnimatedBadge';
import { useHeaderStyles } from '../Header/useHeaderStyles';
import { GiftCardLink } from './GiftCardLink';
import { loginRequiredScreens } from './loginRequiredScreens';
import { menuEntries, type NavigationMenuEntry } from './menuEntries';
import { useMenuInputs } from './useMenuInputs';
import { useMenuPress } from './useMenuPress';
import { useTightRow } from './useTightRow';

const S = SCREEN_OPTIONS;
/**
 * Sections that need a place to list anything. Without location params their links fall back to
 * the home screen, so a route added here must also make sense with that fallback.
 */
const LIST_ROUTES = [
  S.OFFERS.route_name,
  S.GROCERY.route_name,
  S.TAKEAWAY_LIST_SCREEN.route_name,
  S.TOP_10_LIST.route_name,
];

interface EntryContentProps {
  readonly entry: NavigationMenuEntry;
  readonly isSelected: boolean;
  readonly hasIcon: boolean;
}

function EntryContent({ entry, isSelected, hasIcon }: EntryContentProps) {
  const styles = useHeaderStyles();
  const colors = useColors();
  // The customer app keeps the plain navbar colour on the selected section too; there the
  // selection shows through the filled icon and the selected text style.
  const isBrandColored = isSelected && !isCustomerApp();
  const color = isBrandColored ? brandText(colors) : colors.navbarMenuTextColor;
  return (
    <View style={styles.chipContent}>
      {hasIcon && (
        <K3VIcon name={isSelected ? entry.selectedIcon : entry.icon} size={18} color={color} />
      )}
      <Text style={[styles.chipText, isSelected && styles.selectedChipText, { color }]}>
        {entry.title}
      </Text>
    </View>
  );
}

/** The sections of the app, on the right of the header in wide layouts. */
export function NavigationMenu({ routeName }: { routeName: string }) {
  const styles = useHeaderStyles();
  const { navbarMenuTextColor } = useColors();
  const texts = useTexts();
  const entries = menuEntries(useMenuInputs(routeName), texts);
  const open = useMenuPress();
  const place = useLocationParams();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const hasGiftCardScreen = useAppSelector(selectEnableMfeOnGiftCard);
  const isOnLandingHome = useAppSelector((state) => isLandingHome(state.appState.initialConfigWeb));
  // CUSTOMER_CUSTOM_SCREEN is treated as the start page. While it is open, the entry for
  // HOME_SCREEN or MENU_SCREEN is marked as current, depending on the site's landing setting.
  const startRoute = isOnLandingHome ? S.HOME_SCREEN.route_name : S.MENU_SCREEN.route_name;
  const current = routeName === S.CUSTOMER_CUSTOM_SCREEN.route_name ? startRoute : routeName;

  // The joined titles are the key of the measurement. When a title changes, for instance with the
  // language or after sign-in, the old width no longer counts, so the row is drawn with icons
  // again and measured anew.
  const { isTight, ...measuring } = useTightRow(entries.map(({ title }) => title).join());
  const chip = [styles.chip, { outlineColor: navbarMenuTextColor }];

  return (
    <ScrollView
      id="navbar-menu"
      role="navigation"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.menu}
      contentContainerStyle={styles.chips}
      {...measuring}
    >
      {entries.map((entry) => {
        const isSelected = entry.routeName === current;
        const content = <EntryContent entry={entry} isSelected={isSelected} hasIcon={!isTight} />;
        // Without the in-app gift-card screen the entry skips the routing below and becomes a link
        // to the shop's own address. It passes no badge and no aria-current.
        if (entry.routeName === S.GIFT_CARDS.route_name && !hasGiftCardScreen) {
          return (
            <GiftCardLink key={entry.routeName} style={chip}>
              {content}
            </GiftCardLink>
          );
        }
        const list = LIST_ROUTES.find((name) => name === entry.routeName);
        // For example, the grocery entry without a place gets the home screen as its target; with
        // a place it keeps its own route and the link carries the place as params.
        const target = list && !place ? S.HOME_SCREEN.route_name : entry.routeName;
        // Only the link and the preload use the sign-in route. The press gets target instead,
        // because useMenuPress makes its own sign-in check and needs the wanted route to open it
        // afterwards.
        const screen = loginRequiredScreens(entry.routeName, isSignedIn)
          ? S.SOCIAL_LOGIN.route_name
          : target;
        return (
          <K3VLinkButton
            key={entry.routeName}
            screenName={entry.routeName}
            id={entry.title}
            to={list && place ? { screen: list, params: place } : { screen }}
            onPressIn={() => preloadRoute(screen)}
            action={() => open(target, isSelected)}
            isHoverEnable
            screenReaderOnly={entry.screenReaderOnly}
            aria-current={isSelected ? 'page' : undefined}
            style={chip}
          >
            {content}
            {entry.badgeText && !isNewBadgeExpired() ? (
              <AnimatedBadge text={entry.badgeText} styles={styles} />
            ) : null}
          </K3VLinkButton>
        );
      })}
    </ScrollView>
  );
}
