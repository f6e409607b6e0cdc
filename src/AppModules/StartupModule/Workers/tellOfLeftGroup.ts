import { call } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { tellOfLeftBasket } from '#/AppModules/BasketModule/Utils/leftBasket';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { selectLanguageKey } from '#/K3VBaseModule/Selectors/UserSelectors';

/** Waits for the user's language, which the start has only begun to load. */
export function* tellOfLeftGroup(before: RootState) {
  yield* call(LOCALIZATION_STRINGS.loadLanguage, selectLanguageKey(before));
  tellOfLeftBasket(before);
}
