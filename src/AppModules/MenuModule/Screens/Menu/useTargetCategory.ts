import { useEffect, useMemo, useState } from 'react';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getCategoryNameFromUrl } from '#/K3VBaseModule/Utils/WebSeo';
import { browserPage } from '#/platform/page/browserPage';
import type { ShownCategory } from '../../MenuModels';
import { findByLink, slugAmong } from '../../Utils/categoryLinks';
import type { MenuRoute } from './menuRoute';

function slugOfAddress({ params }: MenuRoute): string | undefined {
  if (!isWeb()) return undefined;
  if (isCustomerApp()) return getCategoryNameFromUrl(params?.categoryName);
  return browserPage.fragment().slice(1) || undefined;
}

export interface TargetCategory {
  readonly id: LooseNumber | Missing;
  /** Another one for each press that asks for the category, also where it is the same. */
  readonly press: MenuRoute | undefined;
}

/** The category that the route or the page's address wants in view, once the menu is there. */
export function useTargetCategory(
  route: MenuRoute,
  menu: readonly ShownCategory[],
): TargetCategory {
  const [target, setTarget] = useState({ route, slug: slugOfAddress(route) });
  if (target.route !== route) setTarget({ route, slug: slugOfAddress(route) });
  const { categoryId, catId } = route.params ?? {};
  const slug = catId ?? target.slug;
  const { category, fragment } = useMemo(() => {
    const category = slug || categoryId ? findByLink(menu, categoryId, slug) : undefined;
    if (!category || isCustomerApp()) return { category };
    return { category, fragment: `#${slugAmong(menu, category)}` };
  }, [menu, categoryId, slug]);
  useEffect(() => {
    if (fragment) browserPage.setFragment(fragment);
  }, [fragment]);
  return { id: category?.id, press: catId ? route : undefined };
}
