/*
 * Styles shared by the dine-in page and its table chooser: a centred white card takes the full
 * width up to 500 and at most 90% of the height, leaving a margin around it.
 */
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

export const useDineInStyle = makeStyles((colors) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 15,
    backgroundColor: colors.primaryColor,
  },
  card: {
    width: '100%',
    maxWidth: 500,
    maxHeight: '90%',
    alignSelf: 'center',
    padding: 15,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  heading: {
    ...typography('BOLD', 16),
    color: colors.textMain,
    textAlign: 'center',
    marginBottom: 15,
  },
}));
