import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOCAL_SCHEMA } from '#/K3VBaseModule/Constants/Constants';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { theme } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { Picture } from '#/platform/ui/picture';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { PostcodeSearch, type PostcodeSearchProps } from './PostcodeSearch';
import { SeoDescription } from './SeoDescription';

interface SearchSectionProps extends PostcodeSearchProps {
  readonly title?: string;
  /** May hold links to cuisines, as `<a href='pizza'>Pizza</a>`. */
  readonly desc?: string;
  /** The town that those links open. */
  readonly formattedTown?: string;
  /** Stands in the postcode field's place outside the UK. */
  readonly otherSearch?: ReactNode;
  /** How much of its foot something else lies over, on a narrow page. */
  readonly coveredFoot?: number;
  /** Lies over a narrow page's picture, so its coming moves nothing below. */
  readonly onPicture?: ReactNode;
}

/** White words can be read on it in both themes, whatever the picture is and also without one. */
const ground = (opacity: number) => `rgba(26,16,11,${opacity})`;

const SHADE_FROM_LEFT = {
  colors: [ground(0.97), `${ground(0.92)} 40%`, `${ground(0.6)} 52%`, `${ground(0)} 68%`],
  start: { x: 0, y: 0.5 },
  end: { x: 1, y: 0.5 },
};
const SHADE_FROM_BELOW = { colors: [`${ground(0)} 55%`, ground(1)] };

const FOOT = 56;

// Known to browsers only; phones leave it out.
const evenLines = { textWrap: 'balance' } as object;

/** The top of the front page and of the town and cuisine pages; it grows into the room that it gets. */
export function SearchSection({
  title,
  desc,
  formattedTown,
  otherSearch,
  coveredFoot = 0,
  onPicture,
  ...search
}: SearchSectionProps) {
  const { screenName } = search;
  const styles = useStyles();
  const isWide = useIsWide();
  const isUK = isUKApp(useAppSelector(selectCountryId));
  return (
    <View style={[styles.section, isWide && styles.wideSection]}>
      <View style={isWide ? StyleSheet.absoluteFill : styles.pictureAbove}>
        <Picture
          source={{ uri: LOCAL_SCHEMA.LOCATION_BANNER }}
          loading="eager"
          style={StyleSheet.absoluteFill}
        />
        <K3VLinearGradient
          {...(isWide ? SHADE_FROM_LEFT : SHADE_FROM_BELOW)}
          style={styles.shade}
        />
        {!isWide && onPicture}
      </View>
      <View style={isWide ? styles.widePage : [styles.page, { paddingBottom: FOOT + coveredFoot }]}>
        <View style={[styles.column, isWide && styles.wideColumn]}>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.LOCATION_HEADING}
            role="heading"
            aria-level={1}
            style={[styles.title, evenLines, isWide && styles.wideTitle]}
          >
            {title}
          </K3VText>
          {desc ? (
            <SeoDescription screenName={screenName} desc={desc} formattedTown={formattedTown} />
          ) : null}
          <View style={styles.search}>{isUK ? <PostcodeSearch {...search} /> : otherSearch}</View>
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  section: { flexGrow: 1, backgroundColor: ground(1) },
  wideSection: { minHeight: 440, justifyContent: 'center' },
  pictureAbove: { flexGrow: 1, minHeight: 200 },
  // Over the picture's last row of points, which rounding may leave out.
  shade: { position: 'absolute', top: 0, right: 0, bottom: -1, left: 0 },
  page: { paddingHorizontal: 20 },
  widePage: {
    width: '100%',
    maxWidth: theme.containerWidth,
    alignSelf: 'center',
    paddingHorizontal: '5%',
    paddingVertical: 56,
  },
  column: { gap: 12 },
  wideColumn: { width: '58%', gap: 16 },
  title: {
    ...typography('BLACK', 36, 41),
    maxWidth: 560,
    letterSpacing: -0.6,
    color: colors.defaultWhite,
  },
  wideTitle: { ...typography('BLACK', 56, 62), letterSpacing: -1 },
  search: { marginTop: 12 },
}));
