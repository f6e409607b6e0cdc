import { useIsFocused } from '@react-navigation/native';
import { AddOnsItemPopup } from '#/AppModules/MenuModule/Components/ItemSheet/AddOnsItemPopup';
import { RepeatAddOnContainer } from '#/AppModules/MenuModule/Components/ItemSheet/RepeatAddOnContainer';
import { ItemNotAvailableModal } from '../MissingItems/ItemNotAvailableModal';

/** What a change of the basket asks the user. Of several pages that lie open, the one in front asks. */
export function BasketQuestions() {
  if (!useIsFocused()) return null;
  return (
    <>
      <RepeatAddOnContainer />
      <AddOnsItemPopup />
      <ItemNotAvailableModal />
    </>
  );
}
