/*
 * Draws the cuisine tile with an icon in place of a picture and at its fixed width, handing the
 * caller's screen name and press handler straight through. It gives no selection, so the tile acts
 * as a plain button and not as a check box.
 */
import { memo } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { CuisineBox } from '../Cuisine/CuisineBox';

interface SeeMoreButtonProps {
  readonly screenName: string;
  readonly onPress: () => void;
}

/** The last tile of the cuisine row, which leads to all of them. */
export const SeeMoreButton = memo(function SeeMoreButton(props: SeeMoreButtonProps) {
  const texts = useTexts();
  return (
    <CuisineBox
      {...props}
      icon={FONT_ICON.FORK_SPOON}
      itemName={texts.VIEW_MORE}
      viewId={VIEW_ID.SEE_MORE_TOUCHABLE}
      fixedWidth
    />
  );
});
