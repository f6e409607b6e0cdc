/*
 * Lays a dialog over the menu while the store marks it as restricted, and lets the customer ask
 * for access or leave. MenuRestrictionModal decides whether it shows, and AccessRequest keeps
 * track of the one request. Cancel, the close button and the callback given to useDialogFocus all
 * lead to the list of takeaways, so none of them just uncovers the menu. The dialog goes when the
 * restriction in the store does.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useDialogFocus } from '#/platform/ui/dialogFocus';
import { makePostMenuRestrictionCall } from '../../MenuActions';

// The buttons' areas end where they would meet.
const TOUCH_AREA = { top: 50, right: 50, bottom: 50, left: 50 };
/**
 * With 50 on the inner sides too, the areas would overlap. At its full width of 500 the card has
 * 460 inside its padding, each button takes 46% of that, or 211.6, and only 36.8 is left between
 * them.
 */
const TO_THE_LEFT = { ...TOUCH_AREA, right: 0 };
const TO_THE_RIGHT = { ...TOUCH_AREA, left: 0 };

/**
 * Stands outside the component because it needs nothing from it, and so stays the same function
 * from render to render.
 */
const toTakeaways = () => handleNavigation('takeaway_list_screen');

function AccessRequest({ storeId }: { readonly storeId: LooseNumber }) {
  const styles = useStyles();
  const texts = useTexts().MENU_RESTRICTION_MODAL;
  const dispatch = useAppDispatch();
  // Tells only of this dialog's own request, and starts as false with each new mount.
  const [requested, setRequested] = useState(false);
  const wasRequestedBefore = useAppSelector(({ menuState }) => menuState.isAlreadyRequested);
  const dialog = useDialogFocus(true, toTakeaways);

  // The buttons go at the press, before any answer, so a second press can't send the request
  // again. The callback brings them back. It has to run after this function has ended: if it were
  // called during the dispatch, the `true` set below would win.
  function request() {
    dispatch(makePostMenuRestrictionCall({ store_id: storeId }, () => setRequested(false)));
    setRequested(true);
  }
  // For a customer who has asked before, the status is empty but still takes the buttons' place.
  return (
    <View ref={dialog} role="dialog" aria-modal aria-label={texts.DESCRIPTION} style={styles.cover}>
      <CloseButton size={24} hitSlop={TOUCH_AREA} style={styles.close} onPress={toTakeaways} />
      <View style={styles.card}>
        <K3VText role="heading" aria-level={2} style={styles.title}>
          {texts.DESCRIPTION}
        </K3VText>
        <K3VText style={styles.explanation}>{texts.NOT_ALLOWED.trim()}</K3VText>
        {requested ? (
          <K3VText role="status" style={styles.status}>
            {wasRequestedBefore ? '' : texts.REQUEST_SENT}
          </K3VText>
        ) : (
          <View style={styles.buttons}>
            <K3VButton
              mode="outlined"
              title={texts.CANCEL}
              hitSlop={TO_THE_LEFT}
              buttonStyle={styles.button}
              buttonTextStyle={styles.cancelText}
              onPress={toTakeaways}
            />
            <K3VButton
              title={texts.REQUEST_ACCESS}
              hitSlop={TO_THE_RIGHT}
              buttonStyle={styles.button}
              onPress={request}
            />
          </View>
        )}
      </View>
    </View>
  );
}

/** Covers a menu that its takeaway shows only to those whom it has approved. */
export function MenuRestrictionModal() {
  const isRestricted = useAppSelector(({ menuState }) => menuState.isMenuRestriction);
  const storeId = useAppSelector(selectStoreId);
  // The key gives each takeaway a dialog of its own, so a request sent to one doesn't look sent
  // for the next. Without a store id nothing is drawn, because the request is made with it.
  return isRestricted && storeId ? <AccessRequest key={storeId} storeId={storeId} /> : null;
}

/**
 * The card's height is fixed, and the status is set with 50, the height of the buttons, so the
 * card and its texts keep their places when one replaces the other. The cover starts 20 below the
 * top, and its `zIndex` lifts it over its siblings.
 */
const useStyles = makeStyles((colors) => ({
  cover: {
    position: 'absolute',
    top: 20,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.9)',
  },
  close: {
    position: 'absolute',
    top: 20,
    left: 20,
    ...circle(44),
    backgroundColor: colors.white,
  },
  card: {
    width: '90%',
    maxWidth: 500,
    height: 245,
    justifyContent: 'space-between',
    padding: 20,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  title: { ...typography('BOLD', 20, 26), color: colors.textMain, textAlign: 'center' },
  explanation: { ...typography('REGULAR', 15, 21), color: colors.textGrey, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '46%', height: 50 },
  cancelText: { color: colors.textMain },
  status: { ...typography('BOLD', 16, 50), color: colors.textMain, textAlign: 'center' },
}));
