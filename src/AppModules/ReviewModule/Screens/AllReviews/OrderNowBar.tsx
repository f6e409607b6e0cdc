import { View } from 'react-native';
import { VIEW_ID } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsConstants';
import { menuParams, openMenu } from '#/AppModules/TakeawayDetailsModule/Utils/openMenu';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SCREEN_NAME } from '../../ReviewViewIds';

interface OrderNowBarProps {
  readonly store: StoreConfiguration;
}

/** Leads from the reviews to what they praise. */
export function OrderNowBar({ store }: OrderNowBarProps) {
  const styles = useStyles();
  const { town, slug_name } = menuParams(store);
  return (
    <View style={styles.bar}>
      <Button
        screenName={SCREEN_NAME.VIEW_ALL_REVIEWS}
        id={VIEW_ID.TAKEAWAY_DETAIL_ORDER_NOW_TOUCHABLE}
        uppercase
        to={{ screen: 'menu_screen', params: { town, slug_name } }}
        action={() => openMenu(store)}
      >
        {useTexts().ORDER_NOW}
      </Button>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: { padding: 10, backgroundColor: colors.white, boxShadow: '0 -1px 5px rgba(0,0,0,0.12)' },
}));
