/*
 * Builds the function that saves the address form. A call checks the form and puts the errors into
 * its state; an error ends the call through refuse. Otherwise the address is assembled and
 * dispatched as an update or as an addition, depending on the route params.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/Platform';
import { resetAction } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { addAddressAction, updateAddressAction } from '../../AddressActions';
import { flatExcludeSelector } from '../../AddressConfigSelectors';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import type { AddressNavigation, AddressRecord } from '../../AddressModels';
import { getValidAddress } from '../../Utils/addressTexts';
import type { Form } from './addressForm';
import { addressToSave, errorsAtSave } from './addressToSave';
import type { ChangeForm } from './useAddressForm';

interface SaveInputs {
  readonly form: Form;
  readonly change: ChangeForm;
  /** Leads to the first field that is wrong. */
  readonly refuse: () => void;
  readonly line: string;
  readonly navigation: AddressNavigation;
}

/** Saves the form, or shows what it lacks. */
export function useSave({ form, change, refuse, line, navigation }: SaveInputs) {
  const store = useAppStore();
  const texts = useTexts();
  const { params } = form.given;

  // An id alone does not make this an update: with a viewType other than EDIT or SEARCH_TAKEAWAY
  // the address is added as new, even if data carries a valid id.
  function actionFor(address: AddressRecord) {
    const { data, viewType, popBack, source, isFromOrderTypeModal = false } = params;
    const lookup = getValidAddress(address);
    const id = data?.id;
    if (isValidElement(id) && viewType === ADDRESS_FORM_TYPE.EDIT) {
      const screens = popBack ? 2 : 1;
      return updateAddressAction(navigation, id, address, lookup, screens, viewType, null, source);
    }
    // This update sends the form's own values, so line, flatExclude and suggested, which only
    // shape the assembled address, have no effect here.
    if (isValidElement(id) && viewType === ADDRESS_FORM_TYPE.SEARCH_TAKEAWAY) {
      const { values } = form;
      return updateAddressAction(navigation, id, values, getValidAddress(values), 1, viewType);
    }
    return {
      ...addAddressAction(navigation, address, lookup, true),
      isFromOrderType: isFromOrderTypeModal,
      isFromOrderTypeModal,
      isFromQC: !isFromOrderTypeModal,
      viewType,
      showToastMessage: texts.ADDRESS_ADDED_SUCCESS,
      isLandscapeView: isLandscapeDevice,
      isQc: params.type ?? false,
      paymentAction: params.paymentAction,
    };
  }

  return function save(suggested?: AddressRecord | null) {
    const errors = errorsAtSave(form);
    // Comes before the early return, so that a refused save shows its errors and a good one
    // replaces those of the attempt before. Spreading held keeps the rest of the form.
    change((held) => ({ ...held, errors, isSaveAttempted: true }));
    // Tests the values, since a key may be present with an empty error.
    if (Object.values(errors).some(Boolean)) {
      refuse();
      return;
    }
    // Read from the store at the moment of saving, so a later config change needs no new render.
    const flatExclude = flatExcludeSelector(store.getState());
    store.dispatch(actionFor(addressToSave(form, { line, flatExclude, suggested })));
    if (params.forSearchTA) store.dispatch(resetAction());
  };
}
