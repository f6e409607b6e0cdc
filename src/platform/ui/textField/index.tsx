export { TextInput as TextField } from 'react-native';

/** The size in which a field shows a text of this size. */
export const typedSize = (size: number): number => size;
