/*
 * Shows a heading that asks which items are missing and, below it, a checkbox row for all items at
 * once. It keeps no state: the parent says through isTicked whether the box is ticked and hears of
 * a press through onPress, so nothing changes on screen until the parent passes a new value.
 */
import { VIEW_ID } from '#/AppModules/SupportModule/SupportConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableWithoutFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableWithoutFeedback/K3VTouchableWithoutFeedback';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

interface AllItemsRowProps {
  /**
   * Sets both the icon and aria-checked, so what is seen and what a screen reader says stay in
   * step.
   */
  readonly isTicked: boolean;
  /**
   * Gets no new value; the owner works out the next state from its own.
   */
  readonly onPress: () => void;
}

/** Asks what is missing; one press ticks everything. */
export function AllItemsRow({ isTicked, onPress }: AllItemsRowProps) {
  const styles = useStyles();
  const { primaryColor } = useColors();
  // The translated screen title also serves as the screenName of the texts and the touchable row.
  const { REPORT_MISSING_ITEMS: screenName, WHICH_ITEMS_MISSING_TEXT, ALL_ITEMS } = useTexts();
  return (
    <>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.WHICH_ITEMS_MISSING_TEXT}
        role="heading"
        aria-level={2}
        style={styles.question}
      >
        {WHICH_ITEMS_MISSING_TEXT}
      </K3VText>
      <K3VTouchableWithoutFeedback
        screenName={screenName}
        id={VIEW_ID.CHECKBOX_BUTTON}
        role="checkbox"
        aria-checked={isTicked}
        style={styles.row}
        onPress={onPress}
      >
        <K3VText screenName={screenName} id={VIEW_ID.ALL_ITEMS_TEXT} style={styles.label}>
          {ALL_ITEMS}
        </K3VText>
        <K3VIcon
          icon={isTicked ? FONT_ICON.CHECKBOX_CHECKED : FONT_ICON.CHECKBOX_UNCHECKED}
          size={24}
          color={primaryColor}
        />
      </K3VTouchableWithoutFeedback>
      <K3VDivider />
    </>
  );
}

/**
 * A long label shrinks and wraps rather than pushing the icon out of the row, and minHeight lets
 * the row grow with it.
 */
const useStyles = makeStyles((colors) => ({
  question: { ...typography('BOLD', 18, 25), paddingTop: 20, color: colors.textMain },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  label: { ...typography('SEMI_BOLD', 16, 22), flexShrink: 1 },
}));
