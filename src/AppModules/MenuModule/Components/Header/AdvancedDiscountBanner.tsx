/*
 * Turns the discounts of the menu and of the store's configuration into one list of offers and
 * shows them in a single row, one title at a time. A timer moves the position on and fades the
 * title, while the count beside it stays still. The dialog gets the same list that the row rotates
 * through, so the two can't differ. With no offers nothing is drawn.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCurrencyFromStore } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { SCREEN_NAME } from '../../MenuViewIds';
import { useAdvanceDiscountStyle } from '../../Styles/AdvanceDiscountStyle';
import { countWord, DiscountBannerModal } from './DiscountBannerModal';
import { listOffers, type ShownOffer } from './offers';

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;
const SHOWN_MS = 4000;
const FADE_MS = 300;

/**
 * Each input is selected by itself, so the list is built again only when one of them changes, not
 * at each fade or step of the rotation.
 */
function useOffers(): readonly ShownOffer[] {
  const texts = useTexts();
  const ofMenu = useAppSelector(({ menuState }) => menuState.advanced_discounts);
  const ofStore = useAppSelector((state) => selectStoreConfigResponse(state)?.advanced_discounts);
  const menu = useAppSelector(({ menuState }) => menuState.uiFilteredMenu);
  const currency = useAppSelector(selectCurrencyFromStore);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  return useMemo(
    () => listOffers({ ofMenu, ofStore, menu }, { currency, isSignedIn, texts }),
    [ofMenu, ofStore, menu, currency, isSignedIn, texts],
  );
}

/** Shows one after the other, each fading into the next; under another screen it rests. */
function useRotation(count: number) {
  // A missing setting gives NaN and a zero gives 0; both fall back to 4000. The period runs from
  // one fade-out to the next and includes both fades, so a title stands at full strength for about
  // 4000 - 300 - 300 = 3400 ms.
  const period =
    useAppSelector(({ appConfiguratorState }) =>
      Number(appConfiguratorState.set_offer_animation_suration),
    ) || SHOWN_MS;
  const isInFront = useIsFocused();
  const [position, setPosition] = useState(0);
  // Made in a state initialiser, so that one animated value lasts through all renders.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // One offer has nothing to change to, and a remainder by zero would give NaN.
    if (count < 2 || !isInFront) return;
    const timer = setInterval(() => {
      glide(opacity, 0, FADE_MS).start(({ finished }) => {
        // A fade that was stopped by the cleanup also reports here; it must not move the position
        // on.
        if (!finished) return;
        // The text changes while it is invisible. The step goes by the current position, since the
        // timer's closure is older than that: with three offers it goes 0, 1, 2, 0.
        setPosition((shown) => (shown + 1) % count);
        glide(opacity, 1, FADE_MS).start();
      });
    }, period);
    // Leaving in the middle of a fade would keep the title half transparent, so it is set back to
    // full.
    return () => {
      clearInterval(timer);
      opacity.stopAnimation();
      opacity.setValue(1);
    };
  }, [count, isInFront, period, opacity]);
  // The list can shrink below the kept position: at position 4 with 3 offers left the first is
  // shown, and the next step goes to (4 + 1) % 3 = 2.
  return { position: position < count ? position : 0, opacity };
}

/** The takeaway's offers, in one row. A press tells all about them. */
export function AdvancedDiscountBanner({ style }: { readonly style?: StyleProp<ViewStyle> }) {
  const styles = useAdvanceDiscountStyle();
  const texts = useTexts();
  const colors = useColors();
  const isWide = useIsWide();
  const offers = useOffers();
  const { position, opacity } = useRotation(offers.length);
  const [isOpen, setOpen] = useState(false);
  // For an empty list the position is 0 and nothing is found there. The hooks above have all run
  // by then, so their order holds when offers come later.
  const shown = offers[position];
  if (!shown) return null;
  return (
    <View style={style}>
      <K3VTouchableOpacity
        aria-haspopup="dialog"
        style={styles.conatainerStyle}
        onPress={() => setOpen(true)}
      >
        <K3VIcon
          screenName={screenName}
          id="dislike_icon"
          icon={FONT_ICON.DISCOUNTS_FILL}
          size={30}
          color={brandText(colors)}
          style={isWide && isWeb() && styles.imageStyle}
        />
        <Animated.View style={[styles.offerTextViewStyle, { opacity }]}>
          <K3VText
            screenName={screenName}
            id="get_value_offer"
            numberOfLines={1}
            style={styles.offerTextStyle}
          >
            {shown.title}
          </K3VText>
        </Animated.View>
        <View style={styles.countViewStyle}>
          <K3VText style={styles.countTextStyle}>
            {`${offers.length} ${countWord(offers.length, texts)}`}
          </K3VText>
          <K3VIcon screenName={screenName} id="arrow_down" icon={FONT_ICON.ARROW_DOWN} size={30} />
        </View>
      </K3VTouchableOpacity>
      {isOpen && <DiscountBannerModal offers={offers} onClose={() => setOpen(false)} />}
    </View>
  );
}
