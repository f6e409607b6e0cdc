/*
 * Shows the provider's page in a web view and watches the addresses that it goes through. The
 * first address with the success marker ends the visit: the user is told, the store is marked, the
 * cards are asked for and the screen goes back. Any other way out, by the header or the device's
 * back button, leads through a question first.
 */
import { useEffect, useRef, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  getCardDetailsAction,
  updateIsFromAddCardScreenAction,
} from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { userAgent } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { hasMarker } from '#/AppModules/QuickCheckoutModule/Utils/addressMarkers';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { KeyboardAvoidWebView } from '#/K3VBaseModule/UI/CustomUI/KeyboardAvoidWebView/KeyboardAvoidWebView';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { onHardwareBack } from '#/platform/device/hardwareBack';

const SCREEN = 'add_card_webview_screen';
const STORED = 'success';

/** The payment provider's page for a new card, which closes once the card is stored. */
export default function AddCardWebView({
  navigation,
  route,
}: ScreenProps<'add_card_webview_screen'>) {
  const { url } = route.params ?? {};
  const texts = useTexts();
  const store = useAppStore();
  const [isLeaving, setIsLeaving] = useState(false);
  // A ref and not state, because it must hold at once: a second address may be reported before the
  // next render, and would add another message and another step back.
  const isStored = useRef(false);
  // Does nothing where no screen lies below this one.
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  useEffect(() => {
    const askToLeave = () => {
      setIsLeaving(true);
      // By the convention of React Native's back handlers, `true` means that the press is dealt
      // with, so the screen stays.
      return true;
    };
    navigation.setOptions({ onBackPress: askToLeave });
    // What this returns serves as the effect's cleanup.
    return onHardwareBack(askToLeave);
  }, [navigation]);

  function follow(address: string) {
    if (isStored.current || !hasMarker(address, STORED)) return;
    isStored.current = true;
    showInfoMessage(texts.CARD_ADDED_SUCCESSFULLY);
    // Marked before going back, since the list of cards reads this flag to tell that a new card is
    // awaited.
    store.dispatch(updateIsFromAddCardScreenAction(true));
    const provider = selectStoreConfigResponse(store.getState())?.payment_provider;
    store.dispatch(
      getCardDetailsAction(getPaymentProvider(provider), SAVED_CARD_FROM_SCREEN.PROFILE, true),
    );
    goBack();
  }

  // Without an address there is only the question about leaving.
  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      {url && (
        <KeyboardAvoidWebView
          screenName={SCREEN}
          id="add_card_webview"
          title={texts.ADD_NEW_CARD}
          url={url}
          userAgent={userAgent}
          loadingView={<Spinner />}
          onAddress={follow}
        />
      )}
      <K3VModal
        isVisible={isLeaving}
        screenName={SCREEN}
        descriptionId="confirm_popup"
        description={texts.ADD_CARD_CLOSE_CONFIRMATION}
        positiveButtonText={texts.YES}
        positiveButtonClicked={() => {
          // Closed first, as `goBack` may have nowhere to go and the screen would stay.
          setIsLeaving(false);
          goBack();
        }}
        negativeButtonText={texts.NO}
        negativeButtonClicked={() => setIsLeaving(false)}
        requestClose={() => setIsLeaving(false)}
      />
    </SafeAreaView>
  );
}
