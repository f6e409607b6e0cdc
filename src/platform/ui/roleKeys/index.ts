import type { PressableProps } from 'react-native';

/** Phones know by themselves which keys press what. */
export const roleKeys = (_role: PressableProps['role']): object => ({});
export const arrowsChoose: object = {};
export const isPressedByArrow = (): boolean => false;
