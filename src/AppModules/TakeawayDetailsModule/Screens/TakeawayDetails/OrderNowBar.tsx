/*
 * Draws a bar with an order button, both leading to the takeaway's menu. The bar and the button in
 * it share one handler, so a press beside the button does the same as one on it. The bar itself is
 * kept out of the focus order and has no role of its own, which leaves the button as the single
 * control to be found.
 */
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';
import { openMenu } from '../../Utils/openMenu';

const screenName = SCREEN_NAME.INFORMATION;

/** Leads from a narrow site's page to the menu, wherever it is pressed. */
export function OrderNowBar() {
  const styles = useStyles();
  const texts = useTexts();
  const store = useAppSelector(selectStoreConfigResponse);
  // Without a store there is no menu to open, so the bar is left out.
  if (!store) return null;
  const orderNow = () => openMenu(store);
  // The link's route is made from the town and the slug, so the button needs both. Lacking either,
  // the bar is still drawn and its press still calls openMenu.
  const hasPlace = isNonEmptyString(store.town) && isNonEmptyString(store.slug_name);
  return (
    // The button in it is what keys and screen readers find.
    <K3VTouchableOpacity
      role="presentation"
      focusable={false}
      style={styles.bar}
      onPress={orderNow}
    >
      {hasPlace && (
        <K3VLinkButton
          screenName={screenName}
          id={VIEW_ID.TAKEAWAY_DETAIL_ORDER_NOW_TOUCHABLE}
          to={{ screen: 'menu_screen', params: routePlace(store) }}
          action={orderNow}
          style={styles.button}
        >
          <K3VText
            screenName={screenName}
            id={VIEW_ID.TAKEAWAY_DETAIL_ORDER_NOW}
            role="heading"
            aria-level={4}
            style={styles.title}
          >
            {texts.ORDER_NOW}
          </K3VText>
        </K3VLinkButton>
      )}
    </K3VTouchableOpacity>
  );
}

/**
 * The bar's 68 is the button's 48 plus a padding of 10 above and below, so it keeps its height
 * when the button is absent. Change one of these and the others have to follow.
 */
const useStyles = makeStyles((colors) => ({
  bar: {
    minHeight: 68,
    padding: 10,
    backgroundColor: colors.white,
    boxShadow: '0 -1px 5px rgba(0,0,0,0.12)',
  },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.primaryColor,
  },
  title: { ...typography('BOLD', 16), color: colors.buttonTextColor, textTransform: 'uppercase' },
}));
