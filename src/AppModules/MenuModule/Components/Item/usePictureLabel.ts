import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectTakeawayName } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectAppConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { replaceHyphenWithSpace } from '#/Web/Seo/replaceSeoTags';

/** Gives what a menu's picture says for itself: its name, and where that is sold. */
export function usePictureLabel() {
  const texts = useTexts();
  const storeName = replaceHyphenWithSpace(useAppSelector(selectTakeawayName));
  const brand = useAppSelector(selectAppConfig);
  const place = storeName ? ` ${texts.IN} ${storeName}` : '';
  const ending = isNonCustomerApp() && isValidString(brand) ? ` - ${brand}` : '';
  return (name = '') => name + place + ending;
}
