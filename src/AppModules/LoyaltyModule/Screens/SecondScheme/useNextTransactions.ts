import { getLoyaltyTransactions } from '#/AppModules/ProfileModule/ProfileActions';
import { selectLastEvaluatedKey } from '#/AppModules/ProfileModule/ProfileSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';

/** Asks for the history's next page, if there is one and none is on its way. */
export function useNextTransactions() {
  const { dispatch, getState } = useAppStore();
  return () => {
    const state = getState();
    const isLoading = state.profileState.loyaltyTransactionLoader;
    if (!isLoading && isValidElement(selectLastEvaluatedKey(state))) {
      dispatch(getLoyaltyTransactions());
    }
  };
}
