import { StyleSheet } from 'react-native';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import type { NamedStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import type { PageLayout } from './orderPageStyles';

/** What is asked of the customer and offered to him. */
export const cardStyles = (colors: Palette) =>
  ({
    supportViewStyle: {
      marginHorizontal: 16,
      marginVertical: 10,
      padding: 12,
      borderRadius: 4,
      backgroundColor: colors.grey,
    },
    supportTextStyle: { ...typography('REGULAR', 14, 20), color: colors.textMain },
    commonLinkTextStyle: { ...typography('REGULAR', 14, 20), color: colors.blue },
    offersCardStyle: { margin: 16, padding: 16, backgroundColor: colors.grey },
    acceptButton: {
      height: 30,
      paddingHorizontal: 16,
      borderRadius: 4,
      justifyContent: 'center',
      backgroundColor: colors.primaryColor,
    },
    acceptButtonText: { ...typography('MEDIUM', 14), color: colors.defaultWhite },
  }) satisfies NamedStyles;

/** The driver's map. */
export const driverMapStyles = (colors: Palette, { isWide }: PageLayout) =>
  ({
    liveTrackingMap: isWide ? { height: 400 } : { flex: 1 },
    resetLocationView: {
      position: 'absolute',
      right: 20,
      bottom: 100,
      ...circle(48),
      backgroundColor: colors.white,
    },
    driverInfoContainer: {
      position: 'absolute',
      left: 20,
      right: 20,
      bottom: 20,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      padding: 10,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.primaryColor,
      backgroundColor: colors.white,
    },
    driverImageView: { width: 40, height: 40, borderRadius: 20 },
    loadMapErrorMessage: {
      ...typography('REGULAR', 18),
      marginTop: 50,
      textAlign: 'center',
      color: colors.textMain,
    },
  }) satisfies NamedStyles;

/** The takeaway's map and the weather over it. */
export const takeawayMapStyles = (colors: Palette, { isWideSite }: PageLayout) =>
  ({
    mapViewStyle: { height: 250, borderRadius: 4, overflow: 'hidden' },
    mapMarkerStyle: { width: 45, height: 45 },
    animationContainer: {
      ...StyleSheet.absoluteFill,
      borderRadius: 4,
      overflow: 'hidden',
      pointerEvents: 'none',
      backgroundColor: colors.mapOverlay,
    },
    weatherAnimationLottie: isWideSite ? { width: '100%', height: 250 } : { flex: 1 },
    weatherAlertView: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      padding: 10,
      borderWidth: 0.5,
      borderRadius: 10,
      borderColor: colors.orange,
      backgroundColor: 'rgba(239, 144, 28, 0.05)',
    },
    weatherAlertText: { ...typography('MEDIUM', 12), flexShrink: 1, color: colors.orange },
    directionViewStyle: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 4,
      backgroundColor: colors.blue,
    },
    directionTextStyle: { ...typography('MEDIUM', 12), color: colors.white },
  }) satisfies NamedStyles;
