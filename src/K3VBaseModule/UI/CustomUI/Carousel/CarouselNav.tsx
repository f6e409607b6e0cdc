/*
 * Draws a back and a next button and hands their presses to the caller, who decides what moves and
 * when an arrow is disabled. It keeps no state. Remaining box props are spread after the default
 * placement, so a caller can move the pair elsewhere, while the container's id is set after them
 * and stays fixed.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Box, type BoxProps } from '../Box/Box';
import { Button } from '../Button/Button';
import { FlexBox } from '../FlexBox/FlexBox';
import { FONT_ICON } from '../Icons/IconNames';

interface CarouselNavProps extends Omit<BoxProps, 'id' | 'webID' | 'onPress'> {
  /**
   * Called without the press event, so a handler with optional parameters doesn't receive it by
   * accident.
   */
  readonly prevClick: () => void;
  readonly nextClick: () => void;
  readonly isLeftArrowDisabled?: boolean;
  readonly isRightArrowDisabled?: boolean;
  /** What the arrows move, for screen readers: a page has a "Back" of its own. */
  readonly title?: string;
}

const arrow = { type: 'icon', size: 'sm', color: 'default' } as const;

/** The pair of arrows, just above what it moves unless placed elsewhere. */
export function CarouselNav({
  prevClick,
  nextClick,
  isLeftArrowDisabled = false,
  isRightArrowDisabled = false,
  title,
  screenName,
  ...place
}: CarouselNavProps) {
  const texts = useTexts();
  // With a title both the way and the title go through the LABELLED text; without one the bare
  // word is the label.
  const nameOf = (way: string) => (title ? texts.formatString(texts.LABELLED, way, title) : way);
  return (
    <FlexBox
      position="absolute"
      bottom="100%"
      right={0}
      mb="md"
      {...place}
      screenName={screenName}
      id="carousel_nav_container"
    >
      <Box pr="sm">
        <Button
          {...arrow}
          icon={FONT_ICON.ARROW_LEFT_SMALL}
          disabled={isLeftArrowDisabled}
          onPress={() => prevClick()}
          screenName={screenName}
          id="carousel_nav_left_arrow"
        >
          {nameOf(texts.BACK)}
        </Button>
      </Box>
      <Button
        {...arrow}
        icon={FONT_ICON.ARROW_RIGHT_SMALL}
        disabled={isRightArrowDisabled}
        onPress={() => nextClick()}
        screenName={screenName}
        id="carousel_nav_right_arrow"
      >
        {nameOf(texts.NEXT)}
      </Button>
    </FlexBox>
  );
}
