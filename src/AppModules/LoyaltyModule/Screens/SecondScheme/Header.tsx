/*
 * Puts the page title and the tabs in one row. Its props are exactly those of Tab and are passed
 * on whole, so a prop added to TabProps reaches Tab without a change here; the title borrows only
 * screenName.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { Tab, type TabProps } from './Tab';

/** The heading of the wide layout, with the tabs in its row. */
export function Header(tabs: TabProps) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View style={styles.row}>
      <K3VText role="heading" aria-level={1} screenName={tabs.screenName} style={styles.title}>
        {texts.LOYALTY_POINTS}
      </K3VText>
      <Tab {...tabs} />
    </View>
  );
}

/**
 * Wrapping lets the tabs drop below the title when the row is too narrow for both.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 20,
  },
  title: { ...typography('BOLD', 24), color: colors.textMain },
}));
