import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Animation } from '#/platform/ui/animation';
import { announce } from '#/platform/ui/announce';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { SUCCESS_ANIMATION } from './successAnimation';

interface OrderAcceptedProps {
  readonly screenName: string;
  readonly onEnd: () => void;
}

/** An animation that didn't load, or that the system stopped, has no end of its own. */
const LONGEST_MS = 6000;

/** Good news, for as long as its animation plays. */
export function OrderAccepted({ screenName, onEnd }: OrderAcceptedProps) {
  const styles = useStyles();
  const { ORDER_ACCEPTED_SUCCESS } = useTexts();
  const { ratingGreen } = useColors();
  const end = useEffectEvent(onEnd);
  useEffect(() => announce(ORDER_ACCEPTED_SUCCESS), [ORDER_ACCEPTED_SUCCESS]);
  useEffect(() => {
    const timer = setTimeout(() => end(), LONGEST_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.area}>
      <Animation source={SUCCESS_ANIMATION} loop={false} onEnd={onEnd} style={styles.confetti} />
      <K3VIcon icon={FONT_ICON.NOTIFY_SUCCESS} size={55} color={ratingGreen} />
      <K3VText screenName={screenName} id={VIEW_ID.ORDER_ACCEPTED_SUCCESS_TEXT} style={styles.text}>
        {ORDER_ACCEPTED_SUCCESS}
      </K3VText>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  area: {
    width: '100%',
    aspectRatio: 375 / 210,
    maxHeight: 260,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    overflow: 'hidden',
  },
  confetti: StyleSheet.absoluteFill,
  text: {
    ...typography('MEDIUM', 16),
    // Inside the confetti, however wide the page is.
    maxWidth: 215,
    textAlign: 'center',
    color: colors.ratingGreen,
  },
}));
