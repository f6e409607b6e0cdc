import { Text } from 'react-native';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { selectPhoneToDial } from '#/K3VBaseModule/Selectors/PhoneSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';

/** In a file of its own, since the numbering plans of all countries come with it. */
export const StorePhone = ({ phone, country_id }: StoreConfiguration) => (
  <Text>{useAppSelector((state) => selectPhoneToDial(state, phone, country_id))}</Text>
);
