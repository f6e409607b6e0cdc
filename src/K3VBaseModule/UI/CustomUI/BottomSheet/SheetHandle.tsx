/*
 * Draws the short grey bar at the top of a sheet; it takes no touches itself, so the view around
 * it must.
 */
import { View } from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';

const useStyles = makeStyles((colors) => ({
  bar: {
    width: 36,
    height: 4,
    marginVertical: 8,
    borderRadius: 2,
    alignSelf: 'center',
    backgroundColor: colors.mediumGray,
  },
}));

/** Shows that a sheet can be pulled down. */
export function SheetHandle() {
  const styles = useStyles();
  return <View style={styles.bar} />;
}
