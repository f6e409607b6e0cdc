/*
 * Sets the order button in a white strip and tags its presses with the name of the reviews screen.
 * The takeaway passes straight through.
 */
import { View } from 'react-native';
import { OrderNowButton } from '#/AppModules/TakeawayDetailsModule/Components/OrderNowButton';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SCREEN_NAME } from '../../ReviewViewIds';

interface OrderNowBarProps {
  readonly store: StoreConfiguration;
}

/** Leads from the reviews to what they praise. */
export function OrderNowBar({ store }: OrderNowBarProps) {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <OrderNowButton screenName={SCREEN_NAME.VIEW_ALL_REVIEWS} store={store} />
    </View>
  );
}

/**
 * The shadow's offset is minus one, so it falls upwards on whatever lies above the bar.
 */
const useStyles = makeStyles((colors) => ({
  bar: { padding: 10, backgroundColor: colors.white, boxShadow: '0 -1px 5px rgba(0,0,0,0.12)' },
}));
