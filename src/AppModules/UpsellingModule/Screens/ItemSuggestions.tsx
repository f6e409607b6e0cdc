/*
 * Shows the suggestions for an item that was just added, as a sheet from the bottom or, on a wide
 * layout, as a box that fills its modal. It only supplies the frame: the items come from the store
 * and go to UpsellingList, whose onClose leads back.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { UpsellingList } from '../Components/UpsellingList';
import { selectUpsellableItems } from '../UpsellingSelectors';

/** What goes with the item that was just added. */
export default function ItemSuggestions({ navigation }: ScreenProps<'upselling_modal'>) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  // Subscribed, unlike the list before the basket, so the items follow the store while the modal
  // is open.
  const items = safeArray(useAppSelector(selectUpsellableItems));
  usePageLock(true);
  // The safe area is switched off for the wrapper, since the footer inside adds the bottom inset
  // itself.
  return (
    <ModalWrapper
      webType={MODAL_TYPES.WEB_MODAL_VERTICAL}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      isSafeArea={false}
      aria-label={texts.ITEM_ADDED_SUCCESSFULLY}
    >
      <View style={isWide ? styles.box : styles.sheet}>
        <UpsellingList items={items} onClose={() => handleSafeGoBack(navigation)} />
      </View>
    </ModalWrapper>
  );
}

/**
 * The sheet grows with its rows up to 85% of the height; beyond that the list scrolls inside it.
 */
const useStyles = makeStyles((colors) => ({
  box: { flex: 1 },
  sheet: { ...sheetSurface(colors), maxHeight: '85%', overflow: 'hidden' },
}));
