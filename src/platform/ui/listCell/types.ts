import type { RefObject } from 'react';
import type { ViewInstance, ViewProps } from 'react-native';

/** What a list that uses its cells again gives to each. */
export interface ListCellProps extends ViewProps {
  readonly ref: RefObject<ViewInstance | null>;
  readonly index: number;
}
