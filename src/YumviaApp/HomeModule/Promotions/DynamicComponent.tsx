/*
 * Turns a configured list of sections into drawn ones. Each entry is read as unknown data, checked
 * against its status, its platform and the kinds that the page allows, and then looked up by name
 * in a table of drawing functions. What the section receives is merged from the entry's props, its
 * custom styles and the page's own values, in that order. Without a configured list, a built-in
 * one takes its place and goes through the same checks.
 */
import { Fragment, type FunctionComponent, type ReactNode } from 'react';
import type { RootState } from '#/App/rootReducer';
import { checkPlatform } from '#/AppModules/OrderManagementModule/Utils/orderScreenProps';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { type FieldKinds, fieldsOfKind } from '#/K3VBaseModule/Utils/fieldsOfKind';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { recordOf } from '#/K3VBaseModule/Utils/records';
import { DEFAULT_PROMOTION_COMPONENT_CONFIG } from './defaultPromotions';
import { DYNAMIC_COMPONENT } from './PromotionConstants';
import type { DynamicPromotionSection, SectionHost } from './PromotionModels';
import { BecomeAPartnerComponent } from './Sections/BecomeAPartnerComponent';
import { FaqSectionComponent } from './Sections/FaqSectionComponent';
import { OffersSectionComponent } from './Sections/OffersSectionComponent';
import { SliderSectionComponent } from './Sections/SliderSectionComponent';
import {
  FAQ_FIELDS,
  OFFER_FIELDS,
  PARTNER_FIELDS,
  SECTION_FIELDS,
  SLIDER_FIELDS,
} from './sectionFields';
import { getDynamicPromotionScreenProps, updateFontFamily } from './sectionProps';

/**
 * The page may leave out any of these, but without showOnly no section passes the check in
 * renderSection.
 */
interface DynamicComponentProps extends Partial<SectionHost> {
  /** The kinds of section that the page has room for. */
  readonly showOnly?: readonly string[];
}

/**
 * Ties a component to the table of its fields while both share one Props type. The returned
 * function takes unknown, so sections with different props fit into one map.
 */
function section<Props extends object>(
  name: string,
  Section: FunctionComponent<Partial<Props>>,
  fields: FieldKinds<Props>,
): [string, (props: unknown) => ReactNode] {
  return [name, (props) => <Section {...fieldsOfKind(fields, props)} />];
}

/**
 * A name that is not a key here gives undefined, which renderSection treats as nothing to draw.
 */
const SECTIONS = new Map([
  section(DYNAMIC_COMPONENT.OFFER_SECTION, OffersSectionComponent, OFFER_FIELDS),
  section(DYNAMIC_COMPONENT.PARTNER_SECTION, BecomeAPartnerComponent, PARTNER_FIELDS),
  section(DYNAMIC_COMPONENT.FAQ_SECTION, FaqSectionComponent, FAQ_FIELDS),
  section(DYNAMIC_COMPONENT.HOME_SLIDER_SECTION, SliderSectionComponent, SLIDER_FIELDS),
]);

/**
 * The configuration may not be there yet; the result is then undefined and the built-in list is
 * used.
 */
const selectConfiguredSections = ({ appState }: RootState) =>
  appState.initialConfigWeb?.dynamicPromotionComponentConfig;

function renderSection(entry: unknown, position: number, page: DynamicComponentProps) {
  // An entry without a component gets an empty name, which keeps the lookups below working on a
  // string.
  const {
    component = '',
    status,
    platform,
    props,
  } = fieldsOfKind<DynamicPromotionSection>(SECTION_FIELDS, entry);
  const isShown =
    isSameString(status, Constants.ENABLED) &&
    checkPlatform(platform) &&
    page.showOnly?.includes(component);
  // Holds either a drawing function or a falsy value, so one check covers a hidden entry and an
  // unknown name.
  const draw = isShown && SECTIONS.get(component);
  if (!draw) return null;
  // The page's values are worked out per kind of section, and showComponent is split off so that
  // it doesn't reach the section. Only an exact false hides it; a missing value lets it show.
  const { showComponent, ...ofPage } = getDynamicPromotionScreenProps(page, component);
  if (showComponent === false) return null;
  const custom = recordOf(updateFontFamily(props?.customStyles));
  // Later spreads win: if the entry's props hold a screenName and ofPage has one too, the page's
  // is used. The key is the place in the full list, so hidden entries don't shift the keys of
  // those after them.
  return <Fragment key={position}>{draw({ ...props, ...custom, ...ofPage })}</Fragment>;
}

/** The sections of a promotion page, as the site's configuration lists them. */
export function DynamicComponent(page: DynamicComponentProps) {
  const configured = useAppSelector(selectConfiguredSections);
  const currency = useAppSelector(selectCurrencySymbol);
  // An empty configured list still counts as a list and leaves the page without sections; the
  // built-in one steps in only for a value that is no array.
  const list: readonly unknown[] = Array.isArray(configured)
    ? configured
    : DEFAULT_PROMOTION_COMPONENT_CONFIG(currency);
  return list.map((entry, position) => renderSection(entry, position, page));
}
