/*
 * Draws the category page from what `useCategoryPage` finds. Its `look` picks a skeleton, a notice
 * or the items, and the items come either as a grid or as a list of sections. The top bar, the
 * picture viewer and the cart button are there whatever the look. The one state kept here is the
 * picture that is open: a press in the list sets it, and closing the viewer empties it.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { selectTwoColumnImageThreshold } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ImageFullViewContainer } from '#/K3VBaseModule/UI/CustomUI/ImageFullViewContainer/ImageFullViewContainer';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { ListViewSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { useStripReset } from '../../Components/Item/useStripReset';
import { CatGrid } from '../../Components/Lists/CatGrid';
import { MenuNotice } from '../../Components/Lists/MenuNotice';
import { SubCatSectionList } from '../../Components/Lists/SubCatSectionList';
import { type CategoryPageProps, useCategoryPage } from '../../Components/Lists/useCategoryPage';
import { TopBarComponent } from '../../Components/TopBar/TopBarComponent';
import { selectCanZoomPictures } from '../../MenuSelectors';
import { NATIVE_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { shouldShowMenuItemAsGrid } from '../../Utils/menuFilter';
import { isOneSubcategory } from '../../Utils/subcategorySections';

/** The page of a category or of one of its subcategories. */
export default function NewMenuItemList(props: CategoryPageProps) {
  const { route } = props;
  const styles = useMenuCategoryItemsStyle();
  const threshold = useAppSelector(selectTwoColumnImageThreshold);
  const canZoom = useAppSelector(selectCanZoomPictures);
  // Empty means that no picture is open. The viewer's visibility is derived from this string, so
  // the two can't disagree.
  const [zoomed, setZoomed] = useState('');
  const { left, right } = useSafeAreaInsets();
  const { look, found, title, back } = useCategoryPage(props);
  // The page can be drawn before the store's configuration is there; the empty defaults then keep
  // the meta tags' props strings.
  const { town = '', name = '', postcode = '' } = useAppSelector(selectStoreConfigResponse) ?? {};
  useStripReset();

  // A route without params is read as one with none set. For a single subcategory the category's
  // description is left out, since it speaks of the whole.
  const isPart = isOneSubcategory(route.params ?? {});
  // Only a whole category can become a grid; a subcategory is listed even where its sections would
  // pass the threshold. Pictures can be opened from the list alone, as the grid is given no press
  // handler.
  const isGrid = !isPart && shouldShowMenuItemAsGrid(found?.sections, threshold);
  // Items need both the look `content` and a `found` category. The looks `empty` and `failed`
  // share one notice, told apart by `isFailed`.
  return (
    <K3VView
      nativeID={NATIVE_ID.MENU_LIST_SECTION}
      style={[styles.container, { paddingLeft: left, paddingRight: right }]}
    >
      <MetaTagsWeb
        page="item"
        location={town}
        takeAwayName={name}
        postcode={postcode}
        isEnableNoArchive={isCustomerApp()}
      />
      <TopBarComponent
        showName
        takeAwayName={title}
        showGradientShadowAndroid
        handleGoBack={back}
      />
      {look === 'loading' && <ListViewSkeletonLoader />}
      {(look === 'empty' || look === 'failed') && <MenuNotice isFailed={look === 'failed'} />}
      {look === 'content' &&
        found &&
        (isGrid ? (
          <CatGrid category={found.category} catItems={found.sections} />
        ) : (
          <SubCatSectionList
            category={found.category}
            sections={found.sections}
            description={isPart ? undefined : found.category.description}
            onPicturePress={canZoom ? setZoomed : undefined}
          />
        ))}
      <ImageFullViewContainer
        visible={zoomed !== ''}
        selectedImage={zoomed}
        screenName="item"
        requestClose={() => setZoomed('')}
      />
      <ViewCartButton screenName="item" />
    </K3VView>
  );
}
