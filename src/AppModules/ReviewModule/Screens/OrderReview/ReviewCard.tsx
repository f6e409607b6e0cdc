/*
 * Draws the padded white block that the parts of the order review screen sit in. It also holds the
 * screen's route name, which serves as `screenName` in the parts and which useOrderReview compares
 * with the page in front.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';

/** In the test ids of this screen. */
export const SCREEN = SCREEN_OPTIONS.ORDER_REVIEWS.route_name;

interface ReviewCardProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A block of the screen. */
export function ReviewCard({ style, children }: ReviewCardProps) {
  const styles = useStyles();
  // The caller's style comes last, so it wins over the card's own.
  return <View style={[styles.card, style]}>{children}</View>;
}

const useStyles = makeStyles((colors) => ({
  card: { padding: 16, borderRadius: 12, backgroundColor: colors.white },
}));
