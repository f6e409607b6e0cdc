import type { ReactNode } from 'react';

export interface MainAreaProps {
  /** False while another screen covers this one. */
  readonly isFront?: boolean;
  readonly children: ReactNode;
}
