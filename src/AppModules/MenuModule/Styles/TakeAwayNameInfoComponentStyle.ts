import { StyleSheet } from 'react-native';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';

/** The menu's block of the takeaway's name and details. The cards of the lists borrow from it. */
export const TakeAwayNameInfoComponentStyle = StyleSheet.create({
  distanceTextStyle: { flexShrink: 1, fontSize: setFont(12), lineHeight: setFont(16) },
});
