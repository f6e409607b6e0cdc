import type { RootState } from '#/App/rootReducer';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { boolValue, safeArray, textOrNothing } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';

export const selectIsGameOn = ({ appConfiguratorState }: RootState): boolean =>
  boolValue(appConfiguratorState.show_guess_score_option);

/** Whether there is a match whose score can be guessed. */
export const selectHasMatches = ({ orderManagementState }: RootState): boolean =>
  Object.keys(safeArray(orderManagementState.matchData)[0] ?? {}).length > 0;

type GamePicture = 'stadium_url' | 'stadium_web_url' | 'guess_score_image';

/** A picture that the country has for the game. */
export function selectGamePicture(state: RootState, name: GamePicture): string | undefined {
  return textOrNothing(valueAt(selectS3Response(state)?.gamification_data, [name]));
}
