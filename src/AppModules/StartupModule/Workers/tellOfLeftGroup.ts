import { call } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { tellOfLeftBasket } from '#/AppModules/BasketModule/Utils/leftBasket';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { selectLanguageKey } from '#/K3VBaseModule/Selectors/UserSelectors';

/** The start has only begun to load the user's language. */
export function* tellOfLeftGroup(before: RootState) {
  yield* call(LOCALIZATION_STRINGS.loadLanguage, selectLanguageKey(before));
  tellOfLeftBasket(before);
}
