import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { AddressRecord } from '../AddressModels';

/** What the form notes in `extra_meta` while an address is entered. */
export interface AddressFormMeta extends ServerRecord {
  readonly initialAddress?: AddressRecord | null;
  readonly reversLookupData?: AddressRecord | null;
  readonly geoPinMoved?: Pick<AddressRecord, 'latitude' | 'longitude'> | null;
  /** What was typed, under "uf-" and the field's type. */
  readonly userChangedAddressFields?: ServerRecord;
  readonly isAddressmanual?: boolean;
  /** The review hands on the two addresses; the map only says which was chosen. */
  readonly originalAddress?: AddressRecord | boolean | null;
  readonly suggestedAddress?: AddressRecord | boolean | null;
  readonly procced_address_invalid_Address_popup?: boolean;
}

/** How an address came about, as it is saved with it. The server knows the keys in this spelling. */
export function getExtraMetaData(meta: AddressFormMeta | Missing): ServerRecord {
  const { initialAddress: initial, reversLookupData: found, geoPinMoved: pin } = meta ?? {};
  const { originalAddress, suggestedAddress, procced_address_invalid_Address_popup } = meta ?? {};
  const isManual = Boolean(meta?.isAddressmanual);
  return {
    ...meta?.userChangedAddressFields,
    ...(initial &&
      !isManual && {
        ia_latitude: initial.latitude,
        ia_longitude: initial.longitude,
        ia_place_id: initial.place_id,
        ia_postCode: initial.postCode,
        ia_formatted_address: initial.instructions,
        ia_partial: initial.isInitalAddressIsPartial,
      }),
    ...(found && {
      ra_latitude: found.latitude,
      ra_longitude: found.longitude,
      ra_place_id: found.place_id,
      ra_formatted_address: found.instructions,
    }),
    ...(pin && { pin_latitude: pin.latitude, pin_longitude: pin.longitude }),
    is_manual_address: isManual,
    ...(originalAddress && { originalAddress }),
    ...(suggestedAddress && { sugeestedAddress: suggestedAddress }),
    ...(procced_address_invalid_Address_popup && { procced_address_invalid_Address_popup }),
  };
}
