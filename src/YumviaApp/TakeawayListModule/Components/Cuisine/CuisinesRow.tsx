import { memo, useState } from 'react';
import { VIEW_ID } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsConstants';
import { CuisineBox } from './CuisineBox';

interface CuisinesRowProps {
  readonly screenName: string;
  readonly itemName: string;
  readonly imageUrl?: string | null;
  readonly isSelected: boolean;
  /** On the list's strip, where tiles have a fixed width. */
  readonly isFromTakeawayList?: boolean;
  readonly isGrocery?: boolean;
  readonly handleCheckBox: (name: string) => void;
}

/** A cuisine that can be ticked. */
export const CuisinesRow = memo(function CuisinesRow(props: CuisinesRowProps) {
  const { itemName, isSelected, isGrocery } = props;
  const [isPictureUsable, setIsPictureUsable] = useState(true);
  const pictureId = isSelected ? VIEW_ID.SELECTED_CUISINE_IMAGE : VIEW_ID.CUISINE_IMAGE;
  return (
    <CuisineBox
      screenName={props.screenName}
      itemName={itemName}
      image={props.imageUrl}
      automationId={`${pictureId}${itemName}`}
      // The grocery entry leads to another page, and is never ticked.
      isSelected={isGrocery ? undefined : isSelected}
      isGrocery={isGrocery}
      fixedWidth={props.isFromTakeawayList}
      errorImage={isPictureUsable}
      onError={() => setIsPictureUsable(false)}
      onPress={() => props.handleCheckBox(itemName)}
    />
  );
});
