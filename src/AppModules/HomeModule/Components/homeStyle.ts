import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** How both layouts of a takeaway's home look: each section is a card on the page. */
export const useHomeStyle = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  content: { flexGrow: 1, gap: 12, paddingVertical: 12 },
  card: {
    marginHorizontal: 10,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  title: { ...typography('BOLD', 18, 24), flexShrink: 1, color: colors.textMain },
}));
