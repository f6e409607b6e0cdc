/*
 * Draws the newest notification of the delivered store as a card that slides in from above, on
 * local runs alone. The store decides what is visible: a press or the timer clears it there, and
 * the store's change then takes the card away.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, Pressable, StyleSheet, Text, useColorScheme, View } from 'react-native';
import { buildKeys, isLocalRun } from '../../build/buildKeys';
import { prefersReducedMotion } from '../../ui/reducedMotion';
import { type Delivered, delivered } from './delivered';

const SHOWN_MS = 8000;
const COLOURS = {
  light: { card: '#ffffff', text: '#1d1b1a', quiet: '#66605c' },
  dark: { card: '#2f2c2b', text: '#f5f2f0', quiet: '#b5aeaa' },
} as const;

function Card({ title, message, onPress }: Delivered) {
  const { card, text, quiet } = COLOURS[useColorScheme() === 'dark' ? 'dark' : 'light'];
  // Made once per card, so that a new render, as when the colour scheme changes, doesn't slide it
  // in again.
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const duration = prefersReducedMotion() ? 0 : 260;
    Animated.timing(place, { toValue: 1, duration, useNativeDriver: false }).start();
    // This clears whatever is newest when it fires, not this card in particular, so the cleanup
    // must stop it. Otherwise a card replaced after 5 seconds would take its successor away 3
    // seconds later.
    const timer = setTimeout(delivered.clear, SHOWN_MS);
    return () => clearTimeout(timer);
  }, [place]);

  // At 0 the card sits 140 above its place, at 0.5 it is 70 above, and at 1 it has arrived.
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [-140, 0] });
  return (
    <Animated.View style={[styles.frame, { transform: [{ translateY }] }]}>
      <Pressable
        role="button"
        onPress={() => {
          // Clears first, so that a notification added by onPress isn't wiped away with this one.
          delivered.clear();
          onPress();
        }}
        style={[styles.card, { backgroundColor: card }]}
      >
        <Text style={[styles.app, { color: quiet }]}>{buildKeys.APP_NAME}</Text>
        {title ? <Text style={[styles.title, { color: text }]}>{title}</Text> : null}
        {message ? <Text style={[styles.message, { color: text }]}>{message}</Text> : null}
      </Pressable>
    </Animated.View>
  );
}

/** What a phone's system would lay over the app, drawn by the page of a local run. */
export function DeliveredNotifications() {
  // Stands before the early return because hooks must run on each render.
  const newest = useSyncExternalStore(delivered.follow, delivered.newest);
  if (!isLocalRun) return null;
  return (
    <View aria-live="polite" style={styles.place}>
      {newest ? <Card key={newest.id} {...newest} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 12,
    right: 12,
    left: 12,
    alignItems: 'center',
    pointerEvents: 'box-none',
    zIndex: 1,
  },
  frame: { width: '100%', maxWidth: 420 },
  card: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 20,
    boxShadow: '0 8px 28px rgba(0, 0, 0, 0.24)',
  },
  app: { fontSize: 12, fontFamily: 'system-ui', marginBottom: 2 },
  title: { fontSize: 15, fontWeight: '600', fontFamily: 'system-ui' },
  message: { fontSize: 14, lineHeight: 19, fontFamily: 'system-ui' },
});
