/*
 * Draws the heart button and passes a press to the favourite hook, which also tells whether the
 * takeaway is a favourite now. The state isn't kept here, so the icon, its id and the pressed
 * state follow the hook's one flag.
 */
import type { Insets, StyleProp, ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFavouriteIcon } from '#/K3VBaseModule/UI/CustomUI/K3VFavouriteIcon/K3VFavouriteIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useFavouriteTakeaway } from '../../Hooks/useFavouriteTakeaway';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;

/**
 * Set by the row the heart stands in, so that it fits beside its neighbours.
 */
interface FavouriteButtonProps {
  readonly hitSlop: Insets;
  readonly style: StyleProp<ViewStyle>;
}

/** The heart of the takeaway that is open; who orders in another's group has none. */
export function FavouriteButton(place: FavouriteButtonProps) {
  const texts = useTexts();
  const { isFavorite, hasStore, press } = useFavouriteTakeaway();
  const isParticipant = useAppSelector(selectGroupParticipant);
  // Stands after the three hooks, since a return before them would change their order between
  // renders.
  if (!hasStore || isParticipant) return null;
  // The id changes with the state, and the pressable and its icon share it; whatever looks the
  // heart up by id has to know which state it is in.
  const id = isFavorite ? VIEW_ID.HEART_FILL_ICON : VIEW_ID.HEART_STOKE_ICON;
  return (
    <K3VTouchableOpacity
      {...place}
      screenName={screenName}
      id={id}
      aria-label={texts.FAVOURITE}
      aria-pressed={isFavorite}
      onPress={() => press()}
    >
      <K3VFavouriteIcon screenName={screenName} id={id} isFavorite={isFavorite} size={20} />
    </K3VTouchableOpacity>
  );
}
