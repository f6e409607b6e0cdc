/*
 * Builds the styles of the order time form from the theme's colours: options that wrap in rows,
 * and fields that share a row in equal parts. The time box imitates a form field, with its caption
 * laid over the top edge.
 */
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { typedSize } from '#/platform/ui/textField';

/** The height of the kit's form field. */
const FIELD_HEIGHT = 56;

/**
 * The caption is positioned absolutely and takes up no room, so the top padding of the time is
 * what keeps the two from overlapping. The chosen subtitle and disabled styles hold just a colour
 * and need a base style for their font.
 */
export const useOrderTimeStyle = makeStyles((colors) => ({
  group: { gap: 12 },
  title: typography('BOLD', 16),
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: { flexGrow: 1, flexBasis: 140 },
  optionRow: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  optionTexts: { flexShrink: 1 },
  label: { ...typography('MEDIUM', 14), color: colors.textGrey },
  subTitle: { ...typography('REGULAR', 12), color: colors.textGrey },
  selected: { ...typography('BOLD', 14), color: colors.textMain },
  selectedSubTitle: { color: colors.textMain },
  disabled: { color: colors.iconColor },

  fields: { flexDirection: 'row', gap: 12 },
  field: { flex: 1 },
  timeBox: {
    minHeight: FIELD_HEIGHT,
    margin: 1,
    justifyContent: 'flex-end',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderColor,
  },
  timeLabel: { ...typography('REGULAR', 12), position: 'absolute', top: 6, left: 12 },
  /** The time fills its box, so that the whole box can be pressed. */
  time: {
    ...typography('REGULAR', typedSize(14)),
    color: colors.black,
    paddingLeft: 12,
    paddingTop: 18,
  },
  chosenTime: typography('BOLD', 14),
}));
