import type { Choices } from './choices';
import type { Payment } from './payment';
import type { World } from './world';

/** What has happened since the rules were last checked. */
export interface Stretch {
  readonly after: Choices;
  /** A request came to grief. */
  readonly isDisturbed: boolean;
  /** The person didn't wait for what he had begun. */
  readonly hasMovedOn: boolean;
  /** Banners and dialogs. */
  readonly said: readonly string[];
  /** Of his last press on a pay button, once it has come to that. */
  readonly payment: Payment | undefined;
  /** Why that press came to nothing. */
  readonly refusal: string | undefined;
}

/** What must hold whenever all is quiet; a broken one throws. */
export type Rule = (world: World, stretch: Stretch) => void;
