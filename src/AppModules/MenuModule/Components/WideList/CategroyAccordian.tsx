/*
 * Draws the pressable head of one category and, below it, the description. It holds no open state
 * itself: the open ids come in as a prop, a press asks the menu's lists to toggle this category's
 * id, and the changed set comes back through the parent. The link, the text style and the folding
 * flags come from the hook that the category's views share.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableNativeFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableNativeFeedback/K3VTouchableNativeFeedback';
import { insideApp } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { type ExpandedIds, expandedId, useMenuLists } from '../../Hooks/menuLists';
import { useMenuData } from '../../Hooks/useMenuData';
import { VIEW_ID, WEB_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import type { CategoryRow } from '../../Utils/menuRows';
import { CategoryDescription } from '../Lists/CategoryDescription';

const SCREEN = 'menu_screen';

interface CategroyAccordianProps {
  readonly row: CategoryRow;
  /**
   * A toggle has to bring a new set. The memo compares props by identity, so a set changed in
   * place would leave the head as it was.
   */
  readonly expandedItemId: ExpandedIds;
}

/** A category's head in the wide menu. Where the menu folds, it opens and closes the category. */
export const CategroyAccordian = memo(function CategroyAccordian({
  row,
  expandedItemId,
}: CategroyAccordianProps) {
  const styles = useNewMenuStyle();
  const { toggleAccordion } = useMenuLists();
  const { hashRef, textStyle, handleCategoryClick, ...fold } = useMenuData({
    row,
    expandedItemId,
    isFromLeftSideView: true,
  });
  // The slug becomes the heading's element id, which is what a `#slug` link points to.
  const { id, title, description, slug } = row.props;
  // `isOpen` is false wherever the menu doesn't fold, though the items are shown there. That is
  // why the description asks for `isOpen || !folds` and not for `isOpen` alone.
  const { isCollapsedEnabled: folds, isCollapsedTA: isOpen } = fold;
  // Toggling comes first, then the click's own work: the address, the tracking and the scroll to
  // this row.
  const press = insideApp(() => {
    toggleAccordion(expandedId(id));
    handleCategoryClick();
  });
  return (
    <>
      <View role="heading" aria-level={3} id={slug}>
        <K3VTouchableNativeFeedback
          screenName={SCREEN}
          id={VIEW_ID.CATEGORY}
          {...(folds ? { role: 'button', 'aria-expanded': isOpen } : { role: 'link' })}
          {...{ href: hashRef }}
          style={[styles.accordionBtn, isOpen && styles.accordionBtnActive]}
          onPress={press}
        >
          <View style={folds ? styles.collapsableAccordionBlock : styles.accordionBlock}>
            <K3VText
              screenName={SCREEN}
              id={`${VIEW_ID.CATEGORY}${title}`}
              webID={WEB_ID.CATEGORY_TITLE}
              numberOfLines={3}
              style={textStyle}
            >
              {title}
            </K3VText>
            {folds && (
              <K3VIcon
                name={isOpen ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
                size={25}
                style={styles.arrowIconStyle}
              />
            )}
          </View>
        </K3VTouchableNativeFeedback>
      </View>
      {(isOpen || !folds) && <CategoryDescription text={description} screenName={SCREEN} />}
    </>
  );
});
