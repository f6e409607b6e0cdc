/*
 * Draws a team's flag as a circle inside a golden round frame, for the card of a past guess as
 * well as for the game.
 */
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../OrderManagementViewIds';

interface TeamFlagProps {
  readonly flag: string | undefined;
  /** Of the frame. */
  readonly size: number;
  readonly screenName?: string;
}

const FRAME = ['#F7D774', '#B98A1C'];
/**
 * Taken off on both sides: a frame of 60 leaves 60 - 2 * 2.5 = 55 for the flag.
 */
const FRAME_WIDTH = 2.5;

/** A team's flag in a round frame, which stays empty without one. */
export function TeamFlag({ flag, size, screenName }: TeamFlagProps) {
  // A size of 5 or less would leave no room for the flag.
  const inner = size - 2 * FRAME_WIDTH;
  return (
    <K3VLinearGradient colors={FRAME} style={circle(size)}>
      {isNonEmptyString(flag) && (
        <K3VFastImage
          screenName={screenName}
          id={screenName && VIEW_ID.COUNTRY_FLAG_IMAGE}
          source={{ uri: flag }}
          accessible={false}
          style={circle(inner)}
        />
      )}
    </K3VLinearGradient>
  );
}
