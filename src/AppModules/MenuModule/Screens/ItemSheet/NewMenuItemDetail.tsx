import { memo } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { ItemSheet } from './ItemSheet';
import type { SHEET } from './sheetItem';
import { useSheetStyle } from './sheetStyle';

/** An address may open the sheet without its item. */
function NoItem() {
  const styles = useSheetStyle();
  const { ITEM_NOT_AVAILABLE } = useTexts();
  return (
    <ModalWrapper
      webType={MODAL_TYPES.AUTO}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      aria-label={ITEM_NOT_AVAILABLE}
    >
      <View style={[styles.sheet, styles.footer]}>
        <EmptyView icon={FONT_ICON.INFO_ICON_UNFILLED} title={ITEM_NOT_AVAILABLE} />
      </View>
    </ModalWrapper>
  );
}

/** A dish with all that can go with it, on its way into the basket; or a line of the basket. */
export default memo(function NewMenuItemDetail({ navigation, route }: ScreenProps<typeof SHEET>) {
  const { params } = route;
  const item = params?.itemDetail;
  if (!item) return <NoItem />;
  // An open sheet is given another item when one is opened over it: nothing may come along.
  return <ItemSheet key={item.id} navigation={navigation} item={item} params={params} />;
});
