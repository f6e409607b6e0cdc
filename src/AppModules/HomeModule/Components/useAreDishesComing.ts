import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsPatient } from '#/K3VBaseModule/Utils/useIsPatient';

/**
 * The menu's load brings what is recommended, which has its place from the start. Without a connection,
 * or after a way back, there may be no load.
 */
export function useAreDishesComing(): boolean {
  const isPatient = useIsPatient();
  return useAppSelector(({ homeState, menuState, uiState }) => {
    const hasLoadBegun = menuState.isMenuRestriction !== null;
    const isFailed = uiState.menuUIState === UI_STATE_TYPES.FAILURE;
    return homeState.ourRecommendationsLoading || (isPatient && !hasLoadBegun && !isFailed);
  });
}
