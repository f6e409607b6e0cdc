/*
 * Draws a card of text about ordering at the open takeaway and, under it, a list of questions and
 * answers. The store's configuration and the configured contents give the title and description,
 * while the site's configuration and the store give the questions. Without a store or either text
 * the whole section is left out, questions included.
 */
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Section } from '#/K3VBaseModule/UI/CustomUI/Section/Section';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getOrderNowSeoContent } from '#/Web/Seo/getOrderNowSeoContent';
import { SeoCard } from '#/Web/Seo/SeoCard';
import { listOrderFaqs } from '#/Web/Seo/StructuredData/faqSchemas';
import { FAQ } from '#/YumviaApp/HomeModule/Components/FAQ';

const SCREEN = 'menu_screen';

/** What the site's owner says of ordering at such a store, and what people ask about it. */
export function MenuSeoBlock() {
  const store = useAppSelector(selectStoreConfigResponse);
  const site = useAppSelector(selectInitialConfigWeb);
  const contents = useAppSelector((state) => state.appConfiguratorState.orderNowSeoContents);
  const isWide = useIsWide();
  const { title, description } = getOrderNowSeoContent(store, contents);
  // This check comes after the hooks, which must run in the same order on each render. Below it
  // the store and both texts are known to be there.
  if (!store || !isValidString(title) || !isValidString(description)) return null;
  return (
    <Section screenName={SCREEN} id="seo_content_section" nativeID="seo_content_section" mt="xl">
      <SeoCard
        screenName={SCREEN}
        title={title}
        titleId="seo_title"
        content={description}
        contentID="seo_card"
        mb="xl"
        style={!isWide && { marginHorizontal: 16 }}
      />
      <FAQ list={listOrderFaqs(site, store)} />
    </Section>
  );
}
