import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { userAgent } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { getGiftCardPurchaseUrl } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { VIEW_ID } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleGoBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { giftCardUrlBuilder } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { KeyboardAvoidWebView } from '#/K3VBaseModule/UI/CustomUI/KeyboardAvoidWebView/KeyboardAvoidWebView';
import { PageSpinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/PageSpinner';
import type { WebViewHandle } from '#/platform/ui/webView';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { GiftCardRouteValidation } from '../Components/GiftCardRouteValidation';

const PURCHASE = 'gift_card_purchase_screen';
const BALANCE = 'gift_card_view_balance_screen';

/** In every address of the shop, and in no other. */
const SHOP_WORD = 'giftcard';
/** In the address of the shop's link to the page of balances. */
const BALANCE_MARK = 'onClick=viewBalance';

/** The shop for gift cards, which is a site of its own: it sells them, and tells what is left on one. */
export default function GiftCardMicroFrontEnd({
  navigation,
  route,
}: ScreenProps<typeof PURCHASE | typeof BALANCE>) {
  const texts = useTexts();
  const page = useRef<WebViewHandle>(null);
  const shown = useRef('');
  const purchaseUrl = useAppSelector(giftCardUrlBuilder);
  const shopUrl = useAppSelector((state) => getGiftCardPurchaseUrl(selectEnvConfig(state)));
  const isPurchase = route.name === PURCHASE;
  const url = route.params?.url || (isPurchase ? purchaseUrl : shopUrl);

  const goBack = useEffectEvent(() => {
    // A browser doesn't tell the address of another site's page.
    if (!shown.current || shown.current.includes(SHOP_WORD)) handleGoBack();
    else page.current?.goBack();
  });
  useEffect(() => navigation.setOptions({ onBackPress: () => goBack() }), [navigation]);

  function followAddress(address: string) {
    shown.current = address;
    if (address.includes(BALANCE_MARK)) handleNavigation(BALANCE, { url: shopUrl });
  }

  return (
    <>
      <MetaTagsWeb page={route.name} />
      <GiftCardRouteValidation />
      {url ? (
        <KeyboardAvoidWebView
          ref={page}
          screenName={PURCHASE}
          id={VIEW_ID.GIFT_CARD_WEBVIEW_COMPONENT}
          title={isPurchase ? texts.GIFT_CARD : texts.CHECK_BALANCE}
          url={`${url}?webview=true`}
          userAgent={userAgent}
          loadingView={<PageSpinner />}
          onAddress={followAddress}
          style={styles.page}
        />
      ) : (
        <PageSpinner />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
