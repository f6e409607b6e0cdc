import { ADDRESS_FORM_TYPE } from '#/AppModules/AddressModule/AddressConstants';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { removeCommaInPrefix } from '#/AppModules/OrderManagementModule/Utils/addressParts';
import { getTakeawayHeaderAddress } from '#/AppModules/OrderManagementModule/Utils/getTakeawayHeaderAddress';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { selectSelectedPostcode } from '../../TakeawayListSelectors';

const handleAddressClick = () =>
  handleNavigation(SCREEN_OPTIONS.LOCATION_SEARCH_SCREEN.route_name, {
    viewType: ADDRESS_FORM_TYPE.SEARCH_TAKEAWAY,
  });

/** The searched place in one line, and the way to another. */
export function useTakeawayPostcodePicker() {
  const texts = useTexts();
  const address = useAppSelector(selectedAddressState);
  const postcode = useAppSelector(selectSelectedPostcode);
  const withoutAddress = isValidString(postcode) ? postcode : texts.SELECT_ADDRESS;
  const line = address ? getTakeawayHeaderAddress(address) : withoutAddress;
  return {
    displayPostcode: removeCommaInPrefix(line),
    defaultArea: defaultTouchArea(),
    handleAddressClick,
  };
}
