/*
 * Writes a paragraph about the takeaway, with links to its menu, under a heading with its name.
 * AboutText decides whether the block appears at all, AboutStore draws the heading and, if there
 * is something to tell, a card, and AboutContent fills a localised template and splits the result
 * into plain text and links. The store is read once at the top and passed down, so the inner
 * components can count on having it.
 */
import { Text, View } from 'react-native';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VReadMoreTextView } from '#/K3VBaseModule/UI/CustomUI/K3VReadMoreTextView/K3VReadMoreTextView';
import { insideApp } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isGroceryType } from '#/K3VBaseModule/Utils/Takeaways';
import { BlockHeading } from '../../Components/BlockHeading';
import { MAX_LINE_COUNT, SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';
import { openMenu } from '../../Utils/openMenu';
import { splitAnchors } from '../../Utils/splitAnchors';

const screenName = SCREEN_NAME.INFORMATION;

interface AboutStoreProps {
  readonly store: StoreConfiguration;
}

/** What search engines read of a takeaway on the marketplace's site. */
export function AboutText() {
  // The selectors run before the platform is tested, since hooks may not depend on a condition.
  const isUK = isUKApp(useAppSelector(selectCountryId));
  const store = useAppSelector(selectStoreConfigResponse);
  return isWeb() && isYumviaApp() && isUK && store ? <AboutStore store={store} /> : null;
}

function AboutStore({ store }: AboutStoreProps) {
  const styles = useStyles();
  const texts = useTexts();
  // The text is built around a cuisine, or around the business being a grocery. With neither, the
  // heading stands without its card.
  const hasContent = Boolean(store.cuisines?.length) || isGroceryType(store.businessType);
  return (
    <View>
      <BlockHeading
        icon={FONT_ICON.INFO_ICON_UNFILLED}
        iconId={VIEW_ID.BACK_ICON}
        title={`${texts.ABOUT_TEXT} ${store.name ?? ''}`}
        titleStyle={{ textTransform: 'none' }}
        screenName={screenName}
        id={VIEW_ID.INFO_PAGE_HEADER}
        level={1}
      />
      {hasContent && (
        <View style={styles.card}>
          <AboutContent store={store} />
        </View>
      )}
    </View>
  );
}

function AboutContent({ store }: AboutStoreProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  // Only the first cuisine is named. It may be an object with a name or a plain string, and a
  // missing one becomes an empty string.
  const [cuisine] = store.cuisines ?? [];
  // The template takes these values by position: cuisine, name, town, postcode. Both templates get
  // the same four, so their order cannot change for one alone.
  const content = texts.formatString(
    isGroceryType(store.businessType) ? texts.INFO_PAGE_CONTENT_GROCERY : texts.INFO_PAGE_CONTENT,
    makeFirstLetterUpperCase(typeof cuisine === 'object' ? cuisine.name : (cuisine ?? '')),
    store.name ?? '',
    makeFirstLetterUpperCase(store.town ?? ''),
    store.postcode ?? '',
  );
  const { town, slug_name } = routePlace(store);
  // One target serves each link in the text. A town of york and a slug_name of roma give
  // /york/roma/ordernow as the address, while a press handled inside the app calls openMenu.
  const link = {
    href: `/${town}/${slug_name}/ordernow`,
    onPress: insideApp(() => openMenu(store)),
  };
  // The pieces come back in the order of the text, and plain ones are returned as bare strings so
  // that they flow in one paragraph with the links. They have no identity of their own, so the
  // index is the key.
  return (
    <K3VReadMoreTextView
      screenName={screenName}
      id={VIEW_ID.INFO_PAGE_CONTENT}
      numberOfLines={MAX_LINE_COUNT}
      // A wide page has room for the whole text.
      showFullText={isWide}
      style={styles.text}
    >
      {splitAnchors(content).map(({ text, isLink }, index) =>
        isLink ? (
          <Text key={index} role="link" style={styles.link} {...link}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </K3VReadMoreTextView>
  );
}

const useStyles = makeStyles((colors) => ({
  card: { padding: 12, borderRadius: 10, backgroundColor: colors.white },
  text: typography('MEDIUM', 14, 25),
  link: { color: colors.blue },
}));
