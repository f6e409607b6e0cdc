import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** Rows that reach the edges of a dialog. */
export const useMoreOptionStyle = makeResponsiveStyles((colors) => ({
  defaultStyle: {
    modalContainer: { marginVertical: -10, marginHorizontal: -15 },
    optionBtn: { flexDirection: 'row', alignItems: 'center', padding: 20 },
    optionText: {
      ...typography('REGULAR', 15, 20),
      flex: 1,
      marginLeft: 12,
      color: colors.textMain,
    },
    seperator: { height: 1, backgroundColor: colors.borderColor },
  },
}));
