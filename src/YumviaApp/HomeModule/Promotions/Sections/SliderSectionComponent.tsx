/*
 * Shows the enabled promotion slides in a carousel. The configured list is first reduced to known
 * fields and enabled entries, and the carousel is drawn only once the outer view has been
 * measured, because its width depends on that. A press on a slide with a known internal route
 * navigates and then reports the banner event for its position. Other slides get no press handler,
 * though on the web they can still be plain links.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI';
import { Carousel } from '#/K3VBaseModule/UI/CustomUI/Carousel/Carousel';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { insideApp } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { fieldsOfKind } from '#/K3VBaseModule/Utils/fieldsOfKind';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  OFFER_BANNER_EVENT_CONSTANTS,
  PROMOTION_CONTANTS,
  SLIDER_OPTIONS,
  VIEW_ID,
} from '../PromotionConstants';
import type { PromotionSlide, SectionHost, SliderSettings } from '../PromotionModels';
import { pageAddress } from '../pageAddress';
import { SLIDE_FIELDS, SLIDER_OPTION_FIELDS } from '../sectionFields';

type Slide = Partial<PromotionSlide>;

type SliderProps = Partial<SliderSettings & SectionHost>;

/**
 * The most a picture may take: with a configured height of 300 the frame is 300 high and the
 * picture 243.
 */
const PICTURE_HEIGHT = 243;

/**
 * Configured slides name the key of a screen, and this gives the route name for it:
 * PROMOTION_DEALS becomes promotions_deals. Being a Map, it answers to those keys alone, so a
 * configured "constructor" finds nothing.
 */
const ROUTES = new Map<string, string>(
  Object.entries(SCREEN_OPTIONS).map(([key, { route_name }]) => [key, route_name]),
);

/**
 * Anything but an array counts as an empty list. Disabled slides go before positions are given
 * out, so if the first of four is off, the second has position 0.
 */
const shownSlides = (imageList: unknown): readonly Slide[] =>
  (Array.isArray(imageList) ? imageList : [])
    .map((entry) => fieldsOfKind(SLIDE_FIELDS, entry))
    .filter(({ status }) => isSameString(status, Constants.ENABLED));

function open(route: string | undefined, linkingUrl: string | undefined, position: number) {
  if (!isRouteName(route)) return;
  handleNavigation(route, { linkingUrl });
  // A slide at a position without an event of its own still navigates, but reports nothing.
  const event = OFFER_BANNER_EVENT_CONSTANTS[position];
  if (event) trackEvent(event, pageAddress());
}

/** Promotion pictures that turn by themselves and lead to pages of the app. */
export function SliderSectionComponent(props: SliderProps) {
  const { screenName, imageList, isLandscapeTabletWebDevice: isWide } = props;
  const { OFFERS_TITLE } = useTexts();
  const [measured, setMeasured] = useState(0);
  // Keeps the same array while imageList is the same, so a new measurement alone doesn't hand the
  // carousel new data.
  const slides = useMemo(() => shownSlides(imageList), [imageList]);
  const options = fieldsOfKind(SLIDER_OPTION_FIELDS, props.sliderOptions);
  const { gutter = SLIDER_OPTIONS.GUTTER, width: pageWidth = SLIDER_OPTIONS.WIDTH } = options;
  // One gutter more than was measured. In the wide layout this width over the page width gives the
  // number of slides, which may be a fraction: 1190 measured, a gutter of 10 and a page width of
  // 800 make 1.5.
  const width = measured + gutter;
  const height = options.height ?? SLIDER_OPTIONS.HEIGHT;

  function renderSlide({ item, index }: { readonly item: Slide; readonly index: number }) {
    const { linkType, linkRoute = '', linkingUrl } = item;
    // Another link type, or a key that the map lacks, leaves the route undefined, and that takes
    // the press handler away below.
    const route = linkType === PROMOTION_CONTANTS.INTERNAL ? ROUTES.get(linkRoute) : undefined;
    const press = () => open(route, linkingUrl, index);
    const href = isWeb() && linkingUrl ? linkingUrl : undefined;
    return (
      <K3VTouchableOpacity
        screenName={screenName}
        id={`${VIEW_ID.HOME_SLIDER}_${index}`}
        aria-label={OFFERS_TITLE}
        {...(href && { role: 'link', href })}
        // Without a route of its own the browser follows the link.
        onPress={route ? insideApp(press) : undefined}
      >
        <K3VImage
          source={(isWide && item.webImageUrl) || item.imageUrl}
          resizeMode="contain"
          style={{ width: '100%', height: Math.min(height, PICTURE_HEIGHT) }}
        />
      </K3VTouchableOpacity>
    );
  }

  // The outer view is drawn even before there is a width, since its onLayout is what brings the
  // first one.
  return (
    <View onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}>
      {measured > 0 && (
        <View style={{ width, height, overflow: 'hidden' }}>
          <Carousel
            screenName={screenName}
            data={slides}
            renderSlide={renderSlide}
            noOfSlide={isWide ? width / pageWidth : 1}
            gutter="none"
            showNav={false}
            loop={options.loop}
            autoPlayInterval={options.autoPlay ? options.autoPlayInterval : undefined}
            turnDuration={options.scrollAnimationDuration}
            snaps={options.snapEnabled}
          />
        </View>
      )}
    </View>
  );
}
