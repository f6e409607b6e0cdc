import type { RootState } from '#/App/rootReducer';
import { selectCountryId, selectFranchiseId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getFranchiseIdBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';

/** A selector: the brand under which the app's customers collect points. */
export const getCurrentFranchiseId = (state: RootState) =>
  isYumviaApp()
    ? getFranchiseIdBasedOnURL(selectCountryId(state), selectEnvConfig(state))
    : selectFranchiseId(state);
