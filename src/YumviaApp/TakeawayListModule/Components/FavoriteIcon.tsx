/*
 * Reads the favourites from the store, takes their number and hands it to CountButton together
 * with the heart's icon, label and view ids. The number goes two ways: to the badge, unless this
 * is the site, and to the press handler.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME } from '../TakeawayListConstants';
import { VIEW_ID } from '../TakeawayListViewIds';
import { CountButton } from './CountButton';

interface FavoriteIconProps {
  /**
   * Gets the number even where the badge is left out: with 3 favourites on the site, CountButton
   * receives undefined as its count, yet a press still passes 3.
   */
  readonly onPress?: (count: number) => void;
  /** The site shows no count. */
  readonly isWebDevice: boolean;
  /** Of the heart. */
  readonly textColor?: string;
  /** Of the badge. */
  readonly iconColor?: string;
}

const IDS = {
  button: VIEW_ID.HEART_ICON_VIEW,
  icon: VIEW_ID.HEART_ICON,
  count: VIEW_ID.FAVOURITE_COUNT_TEXT,
};

/** The heart of the list's header, with the number of the user's favourites. */
export function FavoriteIcon({ onPress, isWebDevice, textColor, iconColor }: FavoriteIconProps) {
  const texts = useTexts();
  // The selector yields a number, not the array, so a store update that swaps the list for another
  // of the same length doesn't redraw the heart.
  const count = useAppSelector(
    (state) => safeArray(state.takeawayListReducer.favouriteTakeaways).length,
  );
  return (
    <CountButton
      screenName={SCREEN_NAME.TAKEAWAY_LIST_SCREEN}
      ids={IDS}
      label={texts.FAVOURITES}
      icon={FONT_ICON.HEART_STROKE}
      size={25}
      count={isWebDevice ? undefined : count}
      color={textColor}
      badgeColor={iconColor}
      onPress={() => onPress?.(count)}
    />
  );
}
