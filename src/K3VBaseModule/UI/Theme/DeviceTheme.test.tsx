/*
 * Checks which theme a run starts with, and that mounted components follow later colour changes.
 * The table loads the colour modules afresh under each row's device facts and compares the text
 * colour with the starting theme. The second test keeps one component mounted while the site's
 * colours and the theme change around it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { onDevice } from '#/testing/onDevice';

type Facts = Parameters<typeof onDevice>[0];

it.each<[string, Facts, 'light' | 'dark']>([
  ['a stored choice of dark wins over a light device', { storedTheme: 'dark' }, 'dark'],
  ['a stored choice of light over a dark one', { storedTheme: 'light', scheme: 'dark' }, 'light'],
  ['"auto" follows the device', { storedTheme: 'auto', scheme: 'dark' }, 'dark'],
  ['so does no choice', { scheme: 'dark' }, 'dark'],
  ['a site follows its page alone', { word: 'web', storedTheme: 'dark', scheme: 'dark' }, 'light'],
  ['a dark page makes a dark site', { word: 'web', isDarkPage: true }, 'dark'],
])('%s', (_, facts, theme) => {
  // Required inside the callback, since `getAppInitialTheme` is worked out once, while
  // `DeviceTheme` loads; an import at the top would settle it before the row's facts applied.
  const { Colors, getAppInitialTheme } = onDevice(facts, () => ({
    ...(require('./Colors') as typeof import('./Colors')),
    ...(require('./DeviceTheme') as typeof import('./DeviceTheme')),
  }));
  expect(Colors.textMain).toBe(theme === 'dark' ? '#ffffff' : '#111111');
  expect(getAppInitialTheme).toBe(theme);
});

it('draws anew when a site’s colours arrive, and when the theme changes', () => {
  const { makeStyles, getCustomerWebColors, drawTheme } = onDevice({ word: 'web' }, () => ({
    ...(require('./makeStyles') as typeof import('./makeStyles')),
    ...(require('./Colors') as typeof import('./Colors')),
  }));
  const useStyles = makeStyles((colors) => ({
    price: { backgroundColor: colors.primaryColor, color: colors.buttonTextColor },
    page: { backgroundColor: colors.white },
  }));
  function Price() {
    const styles = useStyles();
    return <Text style={[styles.page, styles.price]}>£8</Text>;
  }
  // Positions in the style array of `Price`. Both styles set a background, so each is read by
  // itself.
  const [page, price] = [0, 1];
  // Looks the text up again at each call, as props read before an update would be stale.
  const style = (at: number) => screen.getByText('£8').props.style[at];

  render(<Price />);
  act(() => getCustomerWebColors({ primaryColor: '#FEBE1B' }));
  expect(style(price)).toEqual({ backgroundColor: '#FEBE1B', color: '#111111' });

  act(() => drawTheme(true));
  expect(style(page).backgroundColor).toBe('#181818');
  expect(style(price).backgroundColor).toBe('#FEBE1B');

  // Null takes the site's colour away, and the default brand colour returns.
  act(() => getCustomerWebColors(null));
  expect(style(price).backgroundColor).toBe('#ED515B');
});
