/*
 * Draws one section of the footer: a heading, its links and, for towns and cuisines, a way to the
 * full list. FooterList passes its props on whole to SectionLink and ViewAll. Links with a known
 * address become real links and the others plain buttons, but a press goes through the shared
 * press object in both cases.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { hasPlacePages } from '#/K3VBaseModule/Navigation/hasPlacePages';
import { isRouteName } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { FooterLink } from '#/YumviaApp/HomeModule/YumviaHomeModels';
import { LOCATIONS, TOP_CUISINES } from '../Seo/getSeoContentForCuisineList';
import { type FooterSection, NAVIGATION } from './footerSections';
import { addressOf, type FooterPress } from './useFooterPress';

/**
 * Shared by the three components, so that FooterList can spread its own props into the other two.
 */
interface SectionProps {
  readonly section: FooterSection;
  readonly press: FooterPress;
  readonly screenName: string;
}

/**
 * First finds an address, then chooses the element by it. With an address the link has a target
 * the browser knows; without one, only the press handler can act.
 */
function SectionLink({ section, press, screenName, link }: SectionProps & { link: FooterLink }) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const { text = '', view_id, redirect, link: goal } = link;
  // Both halves matter. A link marked as navigation whose goal is not a known route falls through
  // to addressOf, and the guard is also what lets goal be used as a screen name.
  const isRoute = redirect === NAVIGATION && isRouteName(goal);
  const address = isRoute ? { screen: goal } : addressOf(section.key, link);
  // Common to both elements, so they look alike and carry the same ids. A text is first looked up
  // as a key of the text table and shown as it stands if nothing is found, so "Our best" shows as
  // "Our best".
  const shared = {
    screenName,
    id: view_id,
    style: [styles.link, isWide ? isCustomerApp() && styles.fifth : styles.half],
    children: (
      <K3VText screenName="footer" id={view_id} style={styles.text}>
        {texts.findText(text) ?? text}
      </K3VText>
    ),
  };
  // Given the section's key along with the link, the same pair that addressOf is asked with, so
  // target and press are worked out from the same data.
  const open = () => press.openLink(section.key, link);
  return address ? (
    <K3VLinkButton {...shared} to={address} action={open} />
  ) : (
    <K3VTouchableOpacity {...shared} onPress={open} />
  );
}

/** The way to a page with all towns or cuisines. */
function ViewAll({ section: { key, view_id }, press }: SectionProps) {
  const styles = useStyles();
  const texts = useTexts();
  // The selector hook has to run before the early return below, whichever section this is.
  const hasPages = hasPlacePages(useAppSelector(selectCountryId));
  // Limited to two sections, because the key itself serves as the path of the page and as the
  // argument of openAll.
  if (!hasPages || (key !== LOCATIONS && key !== TOP_CUISINES)) return null;
  return (
    <K3VLinkButton to={`/${key}`} action={() => press.openAll(key)} style={styles.link}>
      <K3VText screenName="footer" id={`${view_id}_view_all`} style={[styles.text, styles.all]}>
        {texts.VIEW_ALL}
      </K3VText>
    </K3VLinkButton>
  );
}

/** A title with its links. A narrow page has two of them side by side, a takeaway’s wide one five. */
export function FooterList(props: SectionProps) {
  // The key names the heading's element, while view_id is its id for the text component. The title
  // is looked up in the same way as the links' texts.
  const { key, view_id, title, data } = props.section;
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  return (
    <View>
      <K3VText
        nativeID={`${key}_section_header`}
        screenName="footer"
        id={view_id}
        role="heading"
        aria-level={2}
        style={styles.title}
      >
        {texts.findText(title) ?? title}
      </K3VText>
      <View style={(!isWide || isCustomerApp()) && styles.rows}>
        {data.map((link) => (
          <SectionLink key={link.key} {...props} link={link} />
        ))}
      </View>
      <ViewAll {...props} />
    </View>
  );
}

/**
 * The widths work with the wrapping row: five links at 50% make rows of two, two and one, and
 * seven at 20% make rows of five and two. The right padding counts within those widths, so it does
 * not push a link to the next row. On a wide page of the other flavours neither width applies, and
 * the links stand one below another.
 */
const useStyles = makeStyles((colors) => ({
  title: { ...typography('BOLD', 16, 22), paddingBottom: 6 },
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%', minHeight: 40, paddingRight: 12 },
  fifth: { width: '20%', paddingRight: 24 },
  link: { minHeight: 32, justifyContent: 'center', alignItems: 'flex-start' },
  text: { ...typography('REGULAR', 14, 20), color: colors.textGrey },
  all: { ...typography('BOLD', 14, 20), color: colors.textMain },
}));
