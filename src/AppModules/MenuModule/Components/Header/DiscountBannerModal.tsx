/*
 * Lists the offers in a modal, each as a row with title and description that can unfold to its
 * conditions. The modal alone knows which row is open and tells each row, so at most one is
 * unfolded at a time. It has no closed state of its own: the parent mounts it to open it and takes
 * it away when told to close. The word for one or many offers is made here and shared with the
 * banner's count.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { YVModal } from '#/K3VBaseModule/UI/CustomUI/YVModal/YVModal';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { animateNextLayout } from '#/platform/ui/layoutAnimation';
import { SCREEN_NAME } from '../../MenuViewIds';
import { useAdvanceDiscountStyle } from '../../Styles/AdvanceDiscountStyle';
import { useMoreOptionStyle } from '../../Styles/MoreOptionStyle';
import { ExpandableComponent } from './ExpandableComponent';
import type { ShownOffer } from './offers';

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;

/** "Offers", or "Offer" for one. The text for many may go on after a full stop. */
export const countWord = (count: number, { OFFER, OFFERS }: Texts): string =>
  firstLetterCapital(count > 1 ? OFFERS.split('.')[0] : OFFER);

/**
 * The row keeps no state; it reports a press and is told whether it is open.
 */
interface OfferRowProps {
  readonly offer: ShownOffer;
  readonly isOpen: boolean;
  readonly onToggle: () => void;
}

function OfferRow({ offer, isOpen, onToggle }: OfferRowProps) {
  const styles = useAdvanceDiscountStyle();
  const colors = useColors();
  // This part stays visible when the row is folded; the conditions are the part that unfolds.
  const header = (
    <View {...setTestId(screenName, 'favourite_button')} style={styles.discountBannerContainer}>
      <K3VIcon
        screenName={screenName}
        id="dislike_icon"
        icon={FONT_ICON.DISCOUNTS_FILL}
        size={30}
        color={brandText(colors)}
      />
      <View style={styles.offerTextViewStyle}>
        <K3VText screenName={screenName} id="get_value_offer" style={styles.offerTextStyle}>
          {offer.title}
        </K3VText>
        <K3VText
          screenName={screenName}
          id="get_offer_description"
          style={styles.offerDescriptionTextStyle}
        >
          {offer.description}
        </K3VText>
      </View>
    </View>
  );
  // Without conditions a row can neither be unfolded nor count as open. The second test matters
  // for a single offer, which starts as the open one even if it has no conditions.
  return (
    <View style={styles.expandableContainerStyle}>
      <ExpandableComponent
        headerComponent={header}
        isExpandable={offer.conditions.length > 0}
        isExpanded={isOpen && offer.conditions.length > 0}
        onToggle={onToggle}
      >
        <View {...setTestId(screenName, 'offer_conditions')}>
          {offer.conditions.map((condition) => (
            <View key={condition} style={styles.offerConditionList}>
              <K3VIcon icon={FONT_ICON.ADDON_CHECK} size={20} color={colors.textGrey} />
              <K3VText
                screenName={screenName}
                id="offer_conditions_item"
                style={styles.offerConditionText}
              >
                {condition}
              </K3VText>
            </View>
          ))}
        </View>
      </ExpandableComponent>
    </View>
  );
}

/**
 * The owner must unmount the modal in onClose, because it is drawn as visible for as long as it is
 * mounted.
 */
interface DiscountBannerModalProps {
  readonly offers: readonly ShownOffer[];
  readonly onClose: () => void;
}

/** Every offer, with the conditions of the one that is open. */
export function DiscountBannerModal({ offers, onClose }: DiscountBannerModalProps) {
  const styles = useMoreOptionStyle();
  const texts = useTexts();
  const { greyDark } = useColors();
  const { isSmallScreenMode } = useScreenModes();
  // A single offer starts unfolded, several start folded. This is worked out only at mounting, so
  // each new opening begins like this again, whatever was open before.
  const [openIndex, setOpenIndex] = useState(offers.length === 1 ? 0 : undefined);

  function toggle(index: number) {
    // Has to come before the state changes, as it prepares the animation for the layout that
    // follows.
    animateNextLayout();
    // One index stands for the whole list: with row 0 open, a press on row 2 folds 0 and unfolds
    // 2, and another press on 2 leaves none open.
    setOpenIndex(index === openIndex ? undefined : index);
  }
  // The keyboard is put away first, while the modal is still there.
  function close() {
    Keyboard.dismiss();
    onClose();
  }
  // The title asks for the word for two, so it is the plural even above a single offer. Each row's
  // key joins title, description and conditions, so offers that share a title still keep apart.
  return (
    <YVModal
      isVisible
      bottomPosition={isSmallScreenMode}
      screenName={screenName}
      title={countWord(2, texts)}
      requestClose={close}
    >
      <ScrollView style={styles.modalContainer}>
        {offers.map((offer, index) => (
          <View key={`${offer.title} ${offer.description} ${offer.conditions.join()}`}>
            {index > 0 && <K3VDivider color={greyDark} />}
            <OfferRow offer={offer} isOpen={index === openIndex} onToggle={() => toggle(index)} />
          </View>
        ))}
      </ScrollView>
    </YVModal>
  );
}
