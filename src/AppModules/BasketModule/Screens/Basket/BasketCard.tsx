import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { PrepTimeBanner } from '#/AppModules/QuickCheckoutModule/Components/PrepTimeBanner';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { COOKIE_ROOM } from '#/K3VBaseModule/UI/Theme/fixedToWindow';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { SCREEN_NAME, TOTAL_VERTICAL_MARGIN_BASKET } from '../../BasketConstants';
import { selectGroupOrderName } from '../../BasketGroupSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { TotalLine } from '../../Components/Bill/TotalSummary';
import { ClosedNotice, ErrorOrGiftBanner, OfferNote, WarningBanner } from './BasketBanners';
import { BasketSections, type BasketSectionsProps } from './BasketSections';
import { useBasketScreenStyle } from './basketScreenStyle';
import { CouponConfetti } from './CouponConfetti';
import { handleAddMoreItemClick, handleBackCheckout } from './leaveBasket';
import { useBillBelow } from './useBillBelow';

const screenName = SCREEN_NAME.BASKET_SCREEN;

function BasketHeading() {
  const styles = useBasketScreenStyle();
  const texts = useTexts();
  const groupName = useAppSelector((state) =>
    selectGroupOrdering(state) ? selectGroupOrderName(state) : undefined,
  );
  return (
    <K3VText
      screenName={screenName}
      id={VIEW_ID.HEADING}
      role="heading"
      aria-level={2}
      style={styles.heading}
    >
      {groupName ? texts.formatString(texts.GROUP_BASKET, groupName) : texts.YOUR_BASKET}
    </K3VText>
  );
}

function BackToMenu({ onPress }: { readonly onPress: () => void }) {
  const styles = useBasketScreenStyle();
  const { BACK } = useTexts();
  return (
    <K3VTouchableOpacity screenName={screenName} id="back" style={styles.back} onPress={onPress}>
      <K3VIcon icon={FONT_ICON.BACK} size={18} />
      <K3VText style={styles.backText}>{BACK}</K3VText>
    </K3VTouchableOpacity>
  );
}

interface BasketCardProps extends Omit<BasketSectionsProps, 'billRef'> {
  readonly onLeavePress: () => void;
  /** The checkout button, on narrow layouts. */
  readonly footer?: ReactNode;
}

/** The basket itself: beside the checkout on wide layouts, else all there is on the screen. */
export function BasketCard({ onLeavePress, footer, ...sections }: BasketCardProps) {
  const { visit } = sections;
  const { isWide } = visit;
  const styles = useBasketScreenStyle();
  const { GO_LEAVE_GROUP_BUTTON } = useTexts();
  const headerHeight = useAppSelector((state) => state.appState.dynamicHeaderHeight);
  const room = useWindowDimensions().height - headerHeight - TOTAL_VERTICAL_MARGIN_BASKET;
  const tallest = isWeb()
    ? ({ maxHeight: `calc(${room}px - ${COOKIE_ROOM})` } as object)
    : { maxHeight: room };
  const { isBelow, bill, list, show } = useBillBelow();
  const isParticipant = Boolean(useAppSelector(selectGroupParticipant));
  const isGroup = Boolean(useAppSelector(selectGroupOrdering));
  const notes = (
    <>
      <ErrorOrGiftBanner />
      <OfferNote onPress={() => handleAddMoreItemClick(visit)} />
    </>
  );
  // Where there is no checkout button, no footer carries them.
  const notesAlone = (
    <K3VView screenName={screenName} id={VIEW_ID.VIEW_CART_CONTAINER}>
      {notes}
    </K3VView>
  );
  return (
    <Card
      screenName={screenName}
      id={VIEW_ID.BASKET_CARD}
      radius={isWide ? 'lg' : 'none'}
      p="none"
      fullHeight={!isWide}
      style={styles.card}
      footer={footer}
      footerTopComponent={notes}
      footerPadding={styles.footer}
    >
      {!isWide && <MetaTagsWeb page="basket" />}
      <View style={isWide ? tallest : styles.frame}>
        {isWide && notesAlone}
        {isWide && isParticipant && <BackToMenu onPress={() => handleBackCheckout(visit)} />}
        <ClosedNotice />
        <View id="cart-items">
          <WarningBanner />
        </View>
        {isWide && <BasketHeading />}
        <ScrollView
          id={isWide ? 'basket_scroll' : undefined}
          style={styles.scroll}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          {...(isWide && list)}
        >
          {!isWide && <PrepTimeBanner />}
          <BasketSections {...sections} billRef={isWide ? bill : undefined} />
        </ScrollView>
        {isWide && (
          <TotalLine
            screenName={screenName}
            style={styles.total}
            onChargesPress={isBelow ? show : undefined}
          />
        )}
        {!isWide && !footer && notesAlone}
        {isParticipant && isGroup && (
          <View style={styles.leaveGroup}>
            <K3VButton
              screenName={screenName}
              id={VIEW_ID.PARTICIPANT_LEAVE}
              title={GO_LEAVE_GROUP_BUTTON}
              onPress={onLeavePress}
            />
          </View>
        )}
      </View>
      <CouponConfetti />
    </Card>
  );
}
