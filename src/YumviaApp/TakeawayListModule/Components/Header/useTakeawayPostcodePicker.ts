import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { removeCommaInPrefix } from '#/AppModules/AddressModule/Utils/addressParts';
import { getTakeawayHeaderAddress } from '#/AppModules/AddressModule/Utils/getTakeawayHeaderAddress';
import { openTakeawaySearch } from '#/AppModules/AddressModule/Utils/openTakeawaySearch';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { selectSelectedPostcode } from '../../TakeawayListSelectors';

/** The searched place in one line, and the way to another. */
export function useTakeawayPostcodePicker() {
  const texts = useTexts();
  const address = useAppSelector(selectedAddressState);
  const postcode = useAppSelector(selectSelectedPostcode);
  const withoutAddress = isValidString(postcode) ? postcode : texts.SELECT_ADDRESS;
  const line = getTakeawayHeaderAddress(address) || withoutAddress;
  return {
    displayPostcode: removeCommaInPrefix(line),
    defaultArea: defaultTouchArea(),
    handleAddressClick: openTakeawaySearch,
  };
}
