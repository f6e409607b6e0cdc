/*
 * Greets the customer by the takeaway's name, in one of two looks that a single flag decides. With
 * room to spare the logo is drawn and the words are centred; otherwise the logo is left out and
 * the words start at the left. There is room when the gallery is switched off, no order is pending
 * and the latest order has no items. The gallery's setting is what counts, not its photos, so the
 * words don't change sides when those arrive.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isArrayNonEmpty, isValidString, isValidURL } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME, VIEW_ID } from '../../HomeViewIds';
import { selectLatestOrder } from '../../Utils/selectLatestOrder';

const SCREEN = SCREEN_NAME.HOME_SCREEN;

/** Little else is shown, so the greeting has room for the logo. */
const selectHasRoom = (state: RootState): boolean =>
  !state.appConfiguratorState.show_home_screen_gallery &&
  !isArrayNonEmpty(state.orderManagementState.pendingOrder) &&
  !isArrayNonEmpty(selectLatestOrder(state)?.summary?.items);

/** Welcomes the customer to the takeaway. */
export function Greeting() {
  const styles = useStyles();
  const texts = useTexts();
  const hasRoom = useAppSelector(selectHasRoom);
  // Name and logo are selected one by one as plain values, so other changes in the store's
  // configuration don't draw the greeting again.
  const name = useAppSelector((state) => selectStoreConfigResponse(state)?.name);
  const logo = useAppSelector((state) => selectStoreConfigResponse(state)?.website_logo_url);
  const side = hasRoom ? styles.centred : styles.atStart;
  // Put together before the name is checked, so without a name it holds the word "undefined". It
  // must be drawn only within the check on the name below.
  const welcome = `${texts.WELCOME_TO} ${name}`;
  return (
    <View style={styles.block}>
      {hasRoom && isValidURL(logo) && (
        <K3VFastImage
          source={{ uri: logo }}
          resizeMode="contain"
          accessible={false}
          style={styles.logo}
        />
      )}
      {isValidString(name) && (
        <View style={styles.words}>
          <K3VText
            screenName={SCREEN}
            id={VIEW_ID.HELLO_FOODIE}
            role="heading"
            aria-level={1}
            style={[styles.hello, side]}
          >
            {texts.HELLO_FOODIE}
          </K3VText>
          <K3VText screenName={SCREEN} id={welcome} style={[styles.welcome, side]}>
            {welcome}
          </K3VText>
        </View>
      )}
    </View>
  );
}

/**
 * The words take the full width because the block centres its children: a narrower view would sit
 * in the middle, and left-aligned text with it. The logo is fitted into its square uncropped, so
 * one of 300 by 100 is drawn at 150 by 50.
 */
const useStyles = makeStyles((colors) => ({
  block: { alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  logo: { width: 150, height: 150 },
  words: { width: '100%' },
  centred: { textAlign: 'center' },
  atStart: { textAlign: 'left' },
  hello: { ...typography('BOLD', 24, 32), color: brandText(colors) },
  welcome: { ...typography('REGULAR', 16, 24), color: colors.textGrey },
}));
