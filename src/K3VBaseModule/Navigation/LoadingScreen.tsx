/*
 * Shows a centred spinner that fades in late, with an optional message and order number below it.
 * The texts come from the props or from route parameters, so it works both as a screen and as an
 * element inside another one. The wrapper is drawn at once; only the content inside it waits for
 * the fade.
 */
import { useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { textOrNothing } from '#/K3VBaseModule/Utils/Guards';
import { nativeDriver } from '#/platform/ui/nativeDriver';

interface LoadingScreenProps {
  /** What lies below stays in sight. */
  readonly isOver?: boolean;
  readonly loaderMsg?: string;
  readonly route?: { readonly params?: Readonly<Record<string, unknown>> };
}

/** Most waits are over before anyone notices; a spinner would only flicker then. */
function useLateAppearance() {
  // Created once and kept across renders; a new value each time would start the effect, and so the
  // delay, again.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Nothing shows for 150 ms and the content is opaque after 300, so a wait of 100 ms shows no
    // spinner.
    const timing = { toValue: 1, delay: 150, duration: 150, useNativeDriver: nativeDriver };
    const appearance = Animated.timing(opacity, timing);
    appearance.start();
    return () => appearance.stop();
  }, [opacity]);
  return opacity;
}

/** A spinner on a page of its own, with what is being waited for. */
export function LoadingScreen({ isOver, loaderMsg, route }: LoadingScreenProps) {
  const styles = useStyles();
  // An empty `loaderMsg` still wins over the route's message, and then no text is drawn.
  const message = loaderMsg ?? textOrNothing(route?.params?.loaderMsg);
  const orderId = textOrNothing(route?.params?.orderId);
  const opacity = useLateAppearance();
  return (
    <View style={[styles.page, isOver && styles.over]} aria-live="polite">
      <Animated.View style={[styles.content, { opacity }]}>
        <Spinner size="large" />
        {message ? <Text style={styles.message}>{message}</Text> : null}
        {orderId ? <Text style={styles.order}>#{orderId}</Text> : null}
      </Animated.View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    backgroundColor: colors.white,
  },
  over: { backgroundColor: 'transparent' },
  content: { alignItems: 'center' },
  message: {
    marginTop: 20,
    ...typography('SEMI_BOLD', 16),
    color: colors.textMain,
    textAlign: 'center',
  },
  order: {
    marginTop: 8,
    ...typography('SEMI_BOLD', 14),
    color: colors.textGrey,
  },
}));
