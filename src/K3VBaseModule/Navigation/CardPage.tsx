/*
 * Draws a centred card on a scrolling page, and an outlined button to put in it. The page's
 * backdrop depends on the route it is drawn for and on the display's width; the colours come from
 * the theme.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isOverlay } from './RouteTable';

/** Stands in for a screen, whether that fills the page or lies over another one. */
export function CardPage({ children }: { readonly children: ReactNode }) {
  const styles = useStyles();
  // Read from the context because `useRoute` throws where there is no route; here the name just
  // becomes empty.
  const routeName = useContext(NavigationRouteContext)?.name ?? '';
  // The hook stands first so that it runs on every render; behind `isOverlay` it would be skipped
  // for some routes.
  const isDimmed = useIsWide() && isOverlay(routeName);
  return (
    <ScrollView style={isDimmed && styles.dimmed} contentContainerStyle={styles.page}>
      <View style={styles.card}>{children}</View>
    </ScrollView>
  );
}

export function CardButton({ title, onPress }: { title: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Pressable role="button" style={styles.button} onPress={onPress}>
      <Text style={styles.label}>{title}</Text>
    </Pressable>
  );
}

/**
 * `flexGrow` centres a short card vertically and still lets a tall one scroll. On a display 360
 * wide the padding leaves the card 312; on one 800 wide it stops at 420.
 */
const useStyles = makeStyles((colors) => ({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  dimmed: { backgroundColor: colors.mapOverlay },
  card: {
    width: '100%',
    maxWidth: 420,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 40,
    paddingHorizontal: 24,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.shadowGrey,
    backgroundColor: colors.white,
  },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 12,
    paddingHorizontal: 28,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: brandText(colors),
  },
  label: { ...typography('BOLD'), fontSize: 15, color: brandText(colors) },
}));
