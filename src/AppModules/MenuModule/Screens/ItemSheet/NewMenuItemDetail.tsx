import { memo } from 'react';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { ItemSheet } from './ItemSheet';
import type { SHEET } from './sheetItem';

/** A dish with all that can go with it, on its way into the basket; or a line of the basket. */
export default memo(function NewMenuItemDetail({ navigation, route }: ScreenProps<typeof SHEET>) {
  // An open sheet is given another item when one is opened over it: nothing may come along.
  return (
    <ItemSheet key={route.params?.itemDetail?.id} navigation={navigation} params={route.params} />
  );
});
