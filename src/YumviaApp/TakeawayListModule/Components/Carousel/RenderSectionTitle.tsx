/*
 * Draws a section's heading: an icon and a title, then a see-all button and a pair of arrows if
 * permitted. A press on the heading or on its button takes the same path, to `handleButtonClick`
 * with the section's key. The arrows only report a direction, and their disabled flags come from
 * the parent, so scrolling and its state stay outside this component.
 */
import { Pressable, type StyleProp, type TextStyle, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { CarouselNav } from '#/K3VBaseModule/UI/CustomUI/Carousel/CarouselNav';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { ARROW_DIRECTION } from '../../TakeawayListConstants';
import { VIEW_ID } from '../../TakeawayListViewIds';
import type { ArrowDirection } from './useCarousel';

/**
 * The two permissions work together: the button needs `showRightButton` and
 * `showCustomActionButton`, the arrows need `showRightButton` and `showNavArrows`. Turning off
 * `showCustomActionButton` alone leaves the arrows in place, and turning off `showRightButton`
 * hides both.
 */
export interface SectionTitleProps {
  readonly screenName: string;
  readonly title: string;
  /** The section's key. */
  readonly titleValue?: string;
  readonly icon?: IconName;
  readonly iconSize?: number;
  readonly textStyle?: StyleProp<TextStyle>;
  /** It stands on a light colour, in the dark theme too. */
  readonly isbackgroundColorAdded?: boolean;
  /** Permits the see-all button and the arrows. */
  readonly showRightButton?: boolean;
  /** Permits the see-all button. */
  readonly showCustomActionButton?: boolean;
  /**
   * Gets `titleValue` back, so one function can serve several sections. Leaving it out does not
   * hide the button; that is up to the two permissions.
   */
  readonly handleButtonClick?: (titleValue?: string) => void;
  /** What that button says in place of "See all". */
  readonly buttonText?: string;
  readonly showNavArrows?: boolean;
  readonly handlearrowClick?: (direction: ArrowDirection) => void;
  readonly isLeftArrowDisabled?: boolean;
  readonly isRightArrowDisabled?: boolean;
}

/** The heading of a section. It keeps 16 points free at its sides. */
export function RenderSectionTitle({
  screenName,
  title,
  titleValue,
  icon = FONT_ICON.SPARKLE,
  iconSize = 22,
  textStyle,
  isbackgroundColorAdded = false,
  showRightButton = false,
  showCustomActionButton = true,
  handleButtonClick,
  buttonText,
  showNavArrows = false,
  handlearrowClick,
  isLeftArrowDisabled,
  isRightArrowDisabled,
}: SectionTitleProps) {
  const styles = useStyles();
  const texts = useTexts();
  const colors = useColors();
  // Icon and title share this colour, but `textStyle` is applied after it and can recolour the
  // title alone.
  const color = isbackgroundColorAdded ? colors.defaultBlack : colors.textMain;
  // Puts the section's key before an id to tell sections on one screen apart: the key "top10" and
  // the id "title" give "top10_title". Without a key the id stays as it is. The icon does not use
  // this and has the same id in every section.
  const own = (id: string) => (titleValue ? `${titleValue}_${id}` : id);
  // Shared by the row and the button. Without a handler it does nothing, and the row then takes
  // the `plain` style, so that the pointer doesn't promise a press.
  const seeAll = () => handleButtonClick?.(titleValue);

  return (
    <View style={styles.row}>
      {/* For fingers the whole row is the button; keys and screen readers take the one inside. */}
      <Pressable
        {...setTestId(screenName, own(VIEW_ID.SECTION_HEADER_TITLE_CONTAINER))}
        accessible={false}
        tabIndex={-1}
        style={[styles.heading, !handleButtonClick && styles.plain]}
        onPress={seeAll}
      >
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.SPARKLE_ICON}
          icon={icon}
          size={iconSize}
          color={color}
        />
        <K3VText
          screenName={screenName}
          id={own(VIEW_ID.SECTION_TITLE)}
          role="heading"
          aria-level={2}
          style={[styles.title, { color }, textStyle]}
        >
          {title}
        </K3VText>
        {showRightButton && showCustomActionButton && (
          <Button
            screenName={screenName}
            id={own(VIEW_ID.SEE_ALL_TEXT)}
            variant="flat"
            color="info"
            size="md"
            onPress={seeAll}
          >
            {buttonText ?? texts.SEE_ALL}
          </Button>
        )}
      </Pressable>
      {showRightButton && showNavArrows && (
        <CarouselNav
          title={title}
          screenName={screenName}
          position="relative"
          bottom={0}
          mb="none"
          pl="md"
          prevClick={() => handlearrowClick?.(ARROW_DIRECTION.LEFT)}
          nextClick={() => handlearrowClick?.(ARROW_DIRECTION.RIGHT)}
          isLeftArrowDisabled={isLeftArrowDisabled}
          isRightArrowDisabled={isRightArrowDisabled}
        />
      )}
    </View>
  );
}

/**
 * The title takes the room that the icon and button leave, and the heading takes what the arrows
 * leave, which pushes the controls to the far edge. The minimum height keeps rows with and without
 * a button alike as long as their content fits in it: 40 plus 6 above and below makes 52 points.
 */
const useStyles = makeStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 6 },
  heading: { flex: 1, minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
  plain: { cursor: 'auto' },
  title: { ...typography('BLACK', 16), flex: 1 },
}));
