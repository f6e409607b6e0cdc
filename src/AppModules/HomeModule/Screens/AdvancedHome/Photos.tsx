/*
 * Asks for the current takeaway's list of photos and shows it as a gallery once it is in the
 * store, provided the takeaway's settings want one.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { K3VImageGalleryWidget } from '#/AppModules/TakeawayDetailsModule/Components/Gallery/K3VImageGalleryWidget';
import { getTakeawayImageListAction } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isArrayNonEmpty, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { useHomeStyle } from '../../Components/homeStyle';

/** The takeaway's photos, where it wants them on its home. */
export function Photos() {
  const { card } = useHomeStyle();
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectStoreId);
  const isWanted = useAppSelector((state) => state.appConfiguratorState.show_home_screen_gallery);
  const images = useAppSelector((state) => state.takeawayDetailsState.images);
  // Runs on mount and again for another store id; while there is no id yet it asks for nothing. It
  // has to stay above the early return, as hooks must, and the gallery waits for the list it asks
  // for.
  useEffect(() => {
    if (isValidElement(storeId)) dispatch(getTakeawayImageListAction(storeId));
  }, [dispatch, storeId]);
  if (!isWanted || !isArrayNonEmpty(images)) return null;
  return (
    <View style={card}>
      <K3VImageGalleryWidget data={images} />
    </View>
  );
}
