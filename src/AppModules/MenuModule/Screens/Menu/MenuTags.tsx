import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { useIsLandingHome } from './useSitePage';

export function MenuTags() {
  const { town, name, postcode } = useAppSelector(selectStoreConfigResponse) ?? {};
  const isLanding = useIsLandingHome();
  return (
    <MetaTagsWeb
      page="menu_screen"
      takeAwayTown={town}
      takeAwayName={name}
      postcode={postcode}
      // A menu that is the site's start page has an address of its own too: that is its proper one.
      overrideCanonicalRouteName={
        isLanding || !isCustomerApp() ? 'menu_screen' : 'customer_custom_screen'
      }
    />
  );
}
