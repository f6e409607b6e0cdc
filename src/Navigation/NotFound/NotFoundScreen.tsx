/*
 * Shows the page for an unknown address, or a shorter message inside a menu screen that found
 * nothing. A lookup on the current path holds the page back behind a loading screen until it
 * allows it to show. Effects report the visit, set the header's title and back handler, and send
 * one former customer address on to the home screen. Takeaway recommendations follow the message
 * when there are some.
 */
import { useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useReorderList } from '#/AppModules/OrderManagementModule/useReorderList';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { browserPage } from '#/platform/page/browserPage';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { Recommendations } from './Recommendations';
import { useNotFoundLookup } from './useNotFoundLookup';

const SCREEN = 'NotFound';
const HOME_SCREEN = SCREEN_OPTIONS.HOME_SCREEN.route_name;

/** In place of this page, so that back doesn't return to the wrong address. */
function goHome() {
  // Both the button on the page and the header's back handler come here, so both leave the same
  // way and are counted under the same event.
  handleReplace(HOME_SCREEN);
  trackEvent(SEGMENT_EVENTS.HOME_BUTTON_CLICK_ON_NOT_FOUND_SCREEN);
}

interface NotFoundScreenProps extends ScreenProps {
  /** Shown in place of a menu or a takeaway's page, which has a head of its own. */
  readonly isFromMenuScreen?: boolean;
}

/** For addresses that lead nowhere, and in place of what a screen can't find. */
export default function NotFoundScreen({
  navigation,
  route,
  isFromMenuScreen = false,
}: NotFoundScreenProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { primaryColor } = useColors();
  const path = browserPage.path();
  // While this is false only the loading screen is drawn. The effects below still run then, so the
  // visit is tracked and the header set even if the message never appears.
  const canShow = useNotFoundLookup(path, route.name);
  const { storeRecommendationList } = useReorderList();
  // True only when the route's path is exactly a slash and the HOME route name. A longer path or a
  // missing one gets the ordinary page.
  const isOldHome = isCustomerApp() && route.path === `/${SCREEN_OPTIONS.HOME.route_name}`;

  // The empty dependency list makes this one event per mount; redraws, such as the one when the
  // lookup ends, don't count again.
  useEffect(() => {
    trackEvent(SEGMENT_EVENTS.NOT_FOUND_SCREEN_APPEARED);
  }, []);
  const title = texts.PAGE_NOT_FOUND;
  // Runs again when the title's text changes, which keeps the header in step with the language.
  // goHome lives outside the component, so it is the same function at each draw and needs no place
  // in the list.
  useEffect(() => navigation.setOptions({ onBackPress: goHome, title }), [navigation, title]);
  useEffect(() => {
    if (isOldHome) handleReplace(HOME_SCREEN);
  }, [isOldHome]);

  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // draw, loading or not.
  if (!canShow) return <LoadingScreen />;
  // With isFromMenuScreen the picture, the heading and the footer are left out; the description,
  // the button and the recommendations stay.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <MetaTagsWeb page={SCREEN_OPTIONS.NOT_FOUND.route_name} isNotFound />
      <K3VWebContainer showFooter={!isFromMenuScreen} contentStyle={styles.content}>
        <View style={styles.message}>
          {!isFromMenuScreen && (
            <>
              <View style={styles.picture} {...setTestId(SCREEN, 'not_found_image')}>
                <K3VIcon name={FONT_ICON.MAP_FILL} size={56} color={primaryColor} />
              </View>
              <Text
                role="heading"
                aria-level={1}
                style={styles.title}
                {...setTestId(SCREEN, 'not_found_title')}
              >
                {title}
              </Text>
            </>
          )}
          <Text style={styles.description} {...setTestId(SCREEN, 'not_found_description')}>
            {texts.LOOK_LIKE_SOMETHING_WENT_WRONG}
          </Text>
          <K3VLinkButton
            screenName={SCREEN}
            id="go_to_takeaway_button"
            to="/"
            action={goHome}
            style={styles.button}
          >
            <Text style={styles.label}>{texts.GO_TO_HOME_PAGE}</Text>
          </K3VLinkButton>
        </View>
        {storeRecommendationList.length > 0 && (
          <Recommendations screenName={SCREEN} takeaways={storeRecommendationList} />
        )}
      </K3VWebContainer>
    </ScrollView>
  );
}

/**
 * flexGrow on the scroll content, the container's content and the message passes the free height
 * down, so a short message sits in the middle of a tall window. Without it on one level the
 * message would shrink to its own height and sit at the top. The button's radius of 24 is half its
 * minimum height of 48, which makes its ends round.
 */
const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.white },
  content: { flexGrow: 1 },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
  },
  picture: {
    ...circle(120),
    marginBottom: 8,
    backgroundColor: colors.grey,
  },
  title: {
    ...typography('BOLD', 22),
    color: colors.textMain,
    textAlign: 'center',
  },
  description: {
    ...typography('REGULAR', 14),
    color: colors.textGrey,
    textAlign: 'center',
  },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    marginTop: 12,
    paddingHorizontal: 28,
    borderRadius: 24,
    backgroundColor: colors.primaryColor,
  },
  label: { ...typography('BOLD', 16), color: colors.buttonTextColor },
}));
