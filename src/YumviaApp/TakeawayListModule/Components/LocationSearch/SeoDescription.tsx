/*
 * Draws a description that folds to two lines, with the links in it as pressable text.
 * `splitDescription` cuts the markup into runs, and each run with a cuisine gets its props from
 * `linkTo`. A press ends in `handleCuisinesList`, which changes the screen and asks for that
 * cuisine's takeaways.
 */
import { type GestureResponderEvent, Text } from 'react-native';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { K3VReadMoreTextView } from '#/K3VBaseModule/UI/CustomUI/K3VReadMoreTextView/K3VReadMoreTextView';
import { insideApp } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { seoFriendlyUrlForCuisines } from '#/Web/Seo/seoFriendlyUrlForCuisines';
import { getCuisinesListBasedOnLocation } from '../../TakeawayListActions';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { splitDescription } from './splitDescription';

interface SeoDescriptionProps {
  readonly screenName: string;
  readonly desc: string;
  readonly formattedTown?: string;
}

/** Up to this many letters there is nothing worth folding. */
const SHORT = 100;

/** A page's description, whose links open a cuisine's takeaways in the town. */
export function SeoDescription({ screenName, desc, formattedTown }: SeoDescriptionProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const town = seoFriendlyUrlForCuisines(formattedTown);

  // The route gets the town in its URL form, while the request for the list gets `formattedTown`
  // as it came in.
  function handleCuisinesList(cuisine: string) {
    const { route_name } = SCREEN_OPTIONS.CUISINE_BASED_TA_LIST_SCREEN;
    handleNavigation(route_name, { selectedCuisines: cuisine, town });
    dispatch(getCuisinesListBasedOnLocation(formattedTown, cuisine));
  }

  // A text and not the kit's link button, which would break the line.
  function linkTo(cuisine: string) {
    const open = (_: GestureResponderEvent) => handleCuisinesList(cuisine);
    if (!isWeb()) return { onPress: open };
    // Both parts are encoded so that each stays one segment of the path: 'Fish & Chips' becomes
    // 'Fish%20%26%20Chips'.
    const href = `/cuisine/${encodeURIComponent(cuisine)}/${encodeURIComponent(town)}`;
    return { href, onPress: insideApp(open) };
  }

  // Whether the text folds depends on the length of the raw markup: "Try <a href='Pizza'>a
  // pizza</a>" counts 31 letters, though a reader sees 11. The index can serve as key because the
  // runs hold no state and their order comes from `desc` alone.
  return (
    <K3VReadMoreTextView
      screenName={screenName}
      id={VIEW_ID.LOCATION_DESC}
      numberOfLines={2}
      showFullText={desc.length <= SHORT}
      style={styles.text}
      readMoreStyle={[styles.link, styles.more]}
    >
      {splitDescription(desc).map(({ text, cuisine }, index) =>
        cuisine ? (
          <Text key={index} role="link" style={styles.link} {...linkTo(cuisine)}>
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
  text: { ...typography('REGULAR', 18, 26), maxWidth: 600, color: colors.defaultWhite },
  link: { textDecorationLine: 'underline', color: colors.defaultWhite },
  more: { ...typography('SEMI_BOLD', 14), marginTop: 4 },
}));
