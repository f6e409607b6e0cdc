import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { ImageFullViewContainer } from '#/K3VBaseModule/UI/CustomUI/ImageFullViewContainer/ImageFullViewContainer';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VCustomStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VCustomStatusBar';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { CLOSE_SLOP } from '../../Components/ItemSheet/closeSlop';
import { HoverZoomImage } from '../../Components/ItemSheet/HoverZoomImage';
import { NewMenuDetailStickyHeader } from '../../Components/ItemSheet/NewMenuDetailStickyHeader';
import { VIEW_ID, WEB_ID } from '../../MenuViewIds';
import { DualPriceNote } from '../Menu/DualPriceNote';
import { AddOnList } from './AddOnList';
import { ItemTags } from './ItemTags';
import { SheetBar } from './SheetBar';
import { SheetDialogs } from './SheetDialogs';
import { SheetHeader } from './SheetHeader';
import { SHEET, type SheetItem, type SheetParams } from './sheetItem';
import { useSheetStyle } from './sheetStyle';
import { type Sheet, useItemSheet } from './useItemSheet';
import { useItemLog, useNestedReset, useSuggestionReset } from './useSheetEvents';

const PICTURE_WIDTH = 0.35;
const PICTURE_HEIGHT = 0.6;

/** The cross; in a bar with the item's name once the header would slide under it. */
function SheetTop({ sheet }: { readonly sheet: Sheet }) {
  const styles = useSheetStyle();
  const { textMain } = useColors();
  const { item, image, isTwoColumn, scroll, close } = sheet;
  if (scroll.isBarShown) {
    return (
      <View style={isTwoColumn ? undefined : styles.stickyHeader}>
        <NewMenuDetailStickyHeader
          screenName={SHEET}
          name={item.name}
          textOpacity={scroll.opacity.title}
          showItemDetailAsTwoColumn={isTwoColumn}
          onClose={close}
        />
      </View>
    );
  }
  return (
    <View style={isTwoColumn ? styles.closeRow : styles.closeOverPicture}>
      <CloseButton
        screenName={SHEET}
        id={VIEW_ID.ITEM_MODAL_CLOSE_ICON}
        size={18}
        color={textMain}
        hitSlop={CLOSE_SLOP}
        style={[styles.closeButton, image !== undefined && styles.closeShadow]}
        onPress={close}
      />
    </View>
  );
}

interface SheetContentProps {
  readonly sheet: Sheet;
  readonly onPicturePress: (picture: string) => void;
}

function SheetContent({ sheet, onPicturePress }: SheetContentProps) {
  const styles = useSheetStyle();
  const { item, isEditing, choice, note, scroll } = sheet;
  return (
    <View style={sheet.isWide ? styles.boxList : styles.list}>
      <AddOnList
        choice={choice}
        scroll={scroll}
        warning={sheet.warning}
        isClosed={sheet.isClosed}
        header={
          <SheetHeader
            item={item}
            isEditing={isEditing}
            subCatImage={sheet.params.subCatImage}
            image={sheet.image}
            imageOpacity={scroll.opacity.picture}
            onPictureHeight={scroll.setPictureHeight}
            isTwoColumn={sheet.isTwoColumn}
            price={sheet.price}
            minimum={sheet.amount.minimum}
            note={note.note}
            onNotePress={note.open}
            onNoteDelete={() => note.change('', isEditing ? sheet.add.saveNote : undefined)}
            onPicturePress={onPicturePress}
          />
        }
        footer={
          <View style={styles.footer}>
            {choice.isLoading && <Spinner size="large" style={styles.loader} />}
            <DualPriceNote />
          </View>
        }
      />
      <SheetBar sheet={sheet} />
    </View>
  );
}

interface ItemSheetProps {
  readonly navigation: ScreenNavigation<typeof SHEET>;
  readonly item: SheetItem;
  readonly params: SheetParams;
}

export function ItemSheet({ navigation, item, params }: ItemSheetProps) {
  const styles = useSheetStyle();
  const { width, height } = useWindowDimensions();
  const [picture, setPicture] = useState('');
  const canZoom = useAppSelector(selectCountryBaseFeatureGateResponse)?.item_image_zoom?.enable;
  const sheet = useItemSheet(navigation, item, params);
  const { image, isTwoColumn, isWide } = sheet;
  usePageLock(true);
  useNestedReset(navigation, sheet.unsent);
  useSuggestionReset(params.upsold ?? false);
  useItemLog(item, sheet.amount.inCart);

  const content = <SheetContent sheet={sheet} onPicturePress={setPicture} />;
  return (
    <ModalWrapper
      webType={isTwoColumn ? MODAL_TYPES.OTHERS : MODAL_TYPES.WEB_MODAL_VERTICAL}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      containerStyle={styles.twoColumnBox}
      isSafeArea={false}
      customBackDropPress
      backDropPressAction={sheet.close}
      aria-label={item.name}
    >
      <K3VCustomStatusBar isModal />
      {isCustomerApp() && <ItemTags itemName={item.name} />}
      <View
        {...setTestId(SHEET, WEB_ID.ADDON_MODAL_CONTAINER)}
        style={isWide ? styles.box : styles.sheet}
      >
        <SheetTop sheet={sheet} />
        {isTwoColumn && image ? (
          <View style={styles.columns}>
            <View style={styles.picture}>
              <HoverZoomImage
                imageUrl={image}
                width={width * PICTURE_WIDTH}
                height={height * PICTURE_HEIGHT}
                showFullImage
                handleSelectedItem={setPicture}
                aria-label={item.name}
              />
            </View>
            {content}
          </View>
        ) : (
          content
        )}
      </View>
      <ImageFullViewContainer
        screenName={SHEET}
        visible={picture !== '' && Boolean(canZoom)}
        selectedImage={picture}
        aria-label={item.name}
        isResolution
        transparent={!isTwoColumn}
        requestClose={() => setPicture('')}
      />
      <SheetDialogs note={sheet.note} add={sheet.add} isEditing={sheet.isEditing} />
    </ModalWrapper>
  );
}
