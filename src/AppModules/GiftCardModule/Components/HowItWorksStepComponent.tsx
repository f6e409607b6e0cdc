/*
 * Draws one step as a picture in a circle beside a title and a description. Everything shown comes
 * in through props, and `memo` skips the render while they are unchanged. The step's number is not
 * displayed; it only makes the view ids distinct.
 */
import { memo } from 'react';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { VIEW_ID } from '../GiftCardConstants';
import { useGiftCardLandingStyle } from '../Styles/GiftCardLandingStyle';

/**
 * Goes with each element here that carries an id, so the component belongs to the gift card page
 * alone.
 */
const screenName = SCREEN_OPTIONS.GIFT_CARDS.route_name;

/**
 * Steps drawn together need different numbers: step 2 gets ids such as `how_it_works_2` and
 * `how_it_works_image_2`, and a repeated number would repeat them.
 */
interface HowItWorksStepProps {
  readonly title: string;
  readonly description: string;
  /**
   * The picture is tinted white, which colours every opaque pixel, so it needs a transparent
   * background to stay recognisable.
   */
  readonly image: string;
  /** From 1. */
  readonly step: number;
}

/** One step on the way from the shop to the meal. */
export const HowItWorksStepComponent = memo(function HowItWorksStepComponent({
  title,
  description,
  image,
  step,
}: HowItWorksStepProps) {
  const styles = useGiftCardLandingStyle();
  return (
    <K3VView
      screenName={screenName}
      id={`${VIEW_ID.HOW_IT_WORKS_STEP}_${step}`}
      style={styles.step}
    >
      <K3VView style={styles.stepCircle}>
        <K3VImage
          screenName={screenName}
          id={`${VIEW_ID.HOW_IT_WORKS_IMAGE_STEP}_${step}`}
          source={image}
          resizeMode="contain"
          tintColor="#FFFFFF"
          style={styles.stepImage}
        />
      </K3VView>
      <K3VView
        screenName={screenName}
        id={`${VIEW_ID.HOW_IT_WORKS_CONTENT_STEP}_${step}`}
        style={styles.stepContent}
      >
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.HOW_IT_WORKS_TITLE_STEP}_${step}`}
          style={styles.stepTitle}
        >
          {title}
        </K3VText>
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.HOW_IT_WORKS_DESCRIPTION_STEP}_${step}`}
          style={styles.stepDescription}
        >
          {description}
        </K3VText>
      </K3VView>
    </K3VView>
  );
});
