/*
 * Wraps the questions in a block that folds, and draws attention to it when a payment was refused
 * for missing answers. The basket state raises calledFromOutsideAdditionInfo; the hook then has
 * the form refuse, and shortly after scrolls to the block and shakes it. The Animated.Value made
 * in the hook comes back as a transform for the outer view. Folding unmounts the questions, but
 * their answers stay in the store and are there again on opening.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Keyboard, Pressable, type ScrollViewInstance, View } from 'react-native';
import { isMandatoryFieldsFilled } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { AdditionalInfo } from './AdditionalInfo';
import { useAdditionalInfoStyle } from './additionalInfoStyle';

interface AdditionalInfoAccordionProps {
  /** Of the page around it, on phones. */
  readonly scrollViewRef?: RefObject<ScrollViewInstance | null>;
}

const PASSES = 5;
const PASS_MS = 500;
const SWING = 10;
/** Several changes of one press make one movement. */
const SETTLED_MS = 10;

function shake(offset: Animated.Value) {
  // Four moves of 500 / 4 = 125 ms go to -10, 0, 10 and 0. Ending at 0 lets each of the five
  // passes start without a jump and leaves the block where it stood, after 2.5 seconds in all.
  const moves = [-SWING, 0, SWING, 0].map((toValue) =>
    Animated.timing(offset, { toValue, duration: PASS_MS / 4, useNativeDriver: nativeDriver }),
  );
  Animated.loop(Animated.sequence(moves), { iterations: PASSES }).start();
}

/** After a press on pay with answers missing: brings the questions into view, and leads to the first. */
function useAttention(
  scrollViewRef: AdditionalInfoAccordionProps['scrollViewRef'],
  refuse: () => void,
) {
  // The initialiser runs once, so every render moves the same value; a new one per render would
  // cut a running shake off from the view.
  const [offset] = useState(() => new Animated.Value(0));
  const isCalled = useAppSelector(({ basketState }) => basketState.calledFromOutsideAdditionInfo);
  // Read only after that press: otherwise each typed letter would draw the whole block again.
  const errors = useAppSelector(
    ({ basketState }) => (isCalled && basketState.customFieldErrors) || null,
  );
  const fields = useAppSelector(
    ({ basketState }) => (isCalled && basketState.custom_fields) || null,
  );
  // Answers that lacked before the page was opened don't bring up the keyboard.
  const [earlier] = useState(errors);
  const isInFront = useIsFocused();
  // An effect event sees the latest focus, errors and refuse without being a dependency, so coming
  // back to this screen doesn't by itself start the effect again. The errors are compared by
  // identity with those of the first render.
  const lead = useEffectEvent(() => {
    if (isInFront && errors !== earlier) refuse();
  });
  // Errors and fields are dependencies so that a new result, even with the flag still raised,
  // leads the customer again.
  useEffect(() => {
    if (!isCalled) return;
    lead();
    const timer = setTimeout(() => {
      // Object keys that look like whole numbers come in ascending order, whatever the order of
      // insertion: with errors under 12 and 5, the first is 5. The key is also the id of the row
      // drawn by AdditionalInfo.
      const [first] = Object.keys(errors ?? {});
      // Phones go to the top of the page around the block, and do nothing without a ref; a browser
      // goes to the very question.
      if (!isWeb()) scrollViewRef?.current?.scrollTo({ y: 0, animated: true });
      else if (first) browserPage.scrollToElement(first);
      // Only the shake is left out for reduced motion; the scrolling and the focus still lead to
      // the question.
      if (!prefersReducedMotion()) shake(offset);
    }, SETTLED_MS);
    // A change within the 10 ms cancels the pending movement, and unmounting does too.
    return () => clearTimeout(timer);
  }, [isCalled, errors, fields, offset, scrollViewRef]);
  return { transform: [{ translateX: offset }] };
}

/** The block of the checkout in which the takeaway asks its own questions. */
export default function AdditionalInfoAccordion({ scrollViewRef }: AdditionalInfoAccordionProps) {
  const styles = useAdditionalInfoStyle();
  const texts = useTexts();
  const { textGrey } = useColors();
  const [isOpen, setIsOpen] = useState(true);
  const isComplete = useAppSelector(isMandatoryFieldsFilled);
  const form = useForm();
  const movement = useAttention(scrollViewRef, form.refuse);
  // The mark for missing answers shows only while the block is folded, since open questions carry
  // their own errors.
  return (
    <Animated.View style={[styles.section, !isOpen && !isComplete && styles.notFilled, movement]}>
      <View role="heading" aria-level={2}>
        <K3VTouchableOpacity
          aria-expanded={isOpen}
          hitSlop={slopAround(20)}
          style={styles.header}
          onPress={() => setIsOpen(!isOpen)}
        >
          <K3VText style={styles.title}>{texts.ADDITIONAL_INFO}</K3VText>
          <K3VIcon
            icon={isOpen ? FONT_ICON.UP_ARROW : FONT_ICON.DOWN_ARROW}
            size={20}
            color={textGrey}
          />
        </K3VTouchableOpacity>
      </View>
      {isOpen ? (
        <Form form={form} onSubmit={Keyboard.dismiss}>
          <AdditionalInfo />
        </Form>
      ) : (
        <Pressable accessible={false} tabIndex={-1} onPress={() => setIsOpen(true)}>
          <K3VText style={styles.note}>{texts.CLICK_HERE_TO_UPDATE}</K3VText>
        </Pressable>
      )}
    </Animated.View>
  );
}
