/*
 * Draws the heading above a part of a list and, in the menu's search, a picture under it that can
 * be pressed to zoom in. Heading and picture are decided apart, so either can be there without the
 * other. The heading takes its colour from the customer's site when the store has one, and from
 * the theme otherwise. Nothing is kept here: a press on the picture is passed to the caller
 * together with the image.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCustomerWebCSS } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isNonEmptyString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';

interface SubCatSectionHeaderProps {
  readonly title?: string;
  /**
   * Follows the title after a space. The trim removes that space when this is empty, so 'Pizza'
   * and '' are shown as 'Pizza'.
   */
  readonly secondLanguage?: string;
  readonly screenName: string;
  /**
   * Hides the heading alone. In the search the picture is still drawn.
   */
  readonly showTitle?: boolean;
  /** With more room below, which the description follows. */
  readonly description?: string;
  /** Shown in the menu's search only. */
  readonly image?: string;
  /**
   * Lets the picture through and picks the search's container style. Without it an image is
   * ignored, even when one is given.
   */
  readonly fromSearchMenu?: boolean;
  /**
   * Receives the image of the pressed picture. Left out, the picture is drawn all the same and its
   * press does nothing.
   */
  readonly handleItemSelected?: (image: string) => void;
}

/** The title of a part of a list. */
export function SubCatSectionHeader({
  title = '',
  secondLanguage = '',
  screenName,
  showTitle = true,
  description,
  image,
  fromSearchMenu = false,
  handleItemSelected,
}: SubCatSectionHeaderProps) {
  const styles = useMenuCategoryItemsStyle();
  const texts = useTexts();
  const colors = useColors();
  const siteColor = useAppSelector(selectCustomerWebCSS)?.primaryColor;
  // An empty colour from the site counts as none, which ?? alone would have let through.
  const primaryColor = isNonEmptyString(siteColor) ? siteColor : colors.primaryColor;
  return (
    <>
      {showTitle && (
        <K3VView
          style={[
            fromSearchMenu ? styles.subCatHeaderinSearch : styles.subCatHeaderContainer,
            isValidString(description) && { paddingBottom: 16 },
          ]}
        >
          <K3VView style={styles.subCatHeaderSubContainer}>
            <K3VText
              screenName={screenName}
              id={`${VIEW_ID.SUBCATEGORY_TITLE}_${title}`}
              role="heading"
              aria-level={3}
              style={[styles.subCatHeaderText, { color: brandText({ ...colors, primaryColor }) }]}
            >
              {`${title} ${secondLanguage}`.trim()}
            </K3VText>
          </K3VView>
        </K3VView>
      )}
      {fromSearchMenu && isNonEmptyString(image) && (
        <K3VTouchableOpacity
          activeOpacity={0.7}
          aria-label={texts.formatString(texts.LABELLED, texts.ZOOM_IN, title)}
          onPress={() => handleItemSelected?.(image)}
        >
          <K3VImage
            screenName={screenName}
            id={VIEW_ID.SUB_CATEGORY}
            source={image}
            resizeMode="cover"
            style={styles.subCatImageContainer}
          />
        </K3VTouchableOpacity>
      )}
    </>
  );
}
