/*
 * Shows buttons, link buttons, carousels and the promotion slider with sample data. The button
 * samples are a product of two theme tables: every variant is drawn in every colour that passes
 * the filter, so theme changes appear here without editing. Both carousels share one data list and
 * one slide renderer and differ in how their slides are sized. The page keeps no state of its own;
 * colours and screen width come from hooks.
 */
import { View } from 'react-native';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { Carousel } from '#/K3VBaseModule/UI/CustomUI/Carousel/Carousel';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { Image } from '#/K3VBaseModule/UI/CustomUI/Image/Image';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { DynamicComponent } from '#/YumviaApp/HomeModule/Promotions/DynamicComponent';
import { DYNAMIC_COMPONENT } from '#/YumviaApp/HomeModule/Promotions/PromotionConstants';
import { Section, State } from './Section';

/**
 * Both names are plain renames of theme tables; their keys are what gets listed below, not their
 * values.
 */
const { variant: VARIANTS, colors: COLORS } = theme.component.button;
/**
 * The cast narrows the strings from `Object.keys` to the names that `Button` accepts as `variant`.
 */
const variants = Object.keys(VARIANTS) as (keyof typeof VARIANTS)[];
// White ones stand on pictures.
const colorNames = (Object.keys(COLORS) as (keyof typeof COLORS)[]).filter(
  (name) => !name.toLowerCase().includes('white'),
);
/**
 * Used for both the text buttons and the icon buttons, so a size added here appears in both rows.
 */
const SIZES = ['lg', 'md', 'sm'] as const;
/**
 * Each name is used as slide data, as the caption and as the file name of the picture, so 'pizza'
 * asks for `food/pizza.svg`. A new name needs a picture of the same name.
 */
const CUISINES = ['pizza', 'burger', 'sushi', 'noodles', 'curry', 'dessert', 'salad'];
/**
 * Without `as const`, 'row' and 'wrap' would widen to `string`, which the style type of `View`
 * doesn't accept.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 } as const;
const menu = { screen: 'menu_screen' } as const;
const nothing = () => undefined;

/**
 * Declared outside the component so that it stays the same function from one render to the next.
 * Both carousels pass it on, so a change to the picture height affects both.
 */
const renderCuisine = ({ item }: { readonly item: string }) => (
  <View style={{ gap: 6 }}>
    <Image
      source={{ uri: `https://pictures.yumvia.test/food/${item}.svg` }}
      height={90}
      radius="md"
    />
    <Typography align="center">{item}</Typography>
  </View>
);

/**
 * `firstSlide` counts from zero: 2 starts the second carousel at 'sushi', the third entry.
 * `useIsWide` is called inside the JSX but is still a hook, so that element must not become
 * conditional or the order of hooks would change between renders.
 */
export function Links() {
  // Fetched for one sample, the link button whose label is coloured by its child text rather than
  // by the button.
  const { navbarMenuTextColor } = useColors();
  return (
    <>
      <Section title="Button">
        {variants.map((variant) => (
          <State key={variant} name={variant}>
            <View style={row}>
              {colorNames.map((color) => (
                <Button key={color} size="md" variant={variant} color={color} onPress={nothing}>
                  {color}
                </Button>
              ))}
            </View>
          </State>
        ))}
        <State name="sizes, glyph, rounded, capitals, disabled">
          <View style={row}>
            {SIZES.map((size) => (
              <Button key={size} size={size} icon={FONT_ICON.CART} onPress={nothing}>
                {`Basket ${size}`}
              </Button>
            ))}
            <Button size="md" radius="full" uppercase onPress={nothing}>
              Order
            </Button>
            <Button size="md" disabled onPress={nothing}>
              Sold out
            </Button>
          </View>
        </State>
        <State name="icons">
          <View style={row}>
            {SIZES.map((size) => (
              <Button key={size} type="icon" size={size} icon={FONT_ICON.ADD} onPress={nothing}>
                Add
              </Button>
            ))}
            <Button type="icon" color="default" size="md" icon={FONT_ICON.CLOSE} onPress={nothing}>
              Close
            </Button>
          </View>
        </State>
      </Section>
      <Section title="Button as a link, K3VLinkButton">
        <View style={row}>
          <Button variant="link" color="info" to={menu} action={nothing}>
            Look at the menu
          </Button>
          <K3VLinkButton to={menu} action={nothing}>
            <Typography>Menu</Typography>
          </K3VLinkButton>
          <K3VLinkButton to={menu} action={nothing} isHoverEnable screenReaderOnly="Go to the">
            <Typography style={{ color: navbarMenuTextColor }}>menu</Typography>
          </K3VLinkButton>
        </View>
      </Section>
      <Section title="Carousel">
        <View style={{ marginTop: 28 }}>
          <Carousel data={CUISINES} noOfSlide={3} renderSlide={renderCuisine} />
        </View>
        <State name="fixed slide width, from the third on">
          <Carousel
            data={CUISINES}
            slideWidth={180}
            firstSlide={2}
            showNav={false}
            renderSlide={renderCuisine}
          />
        </State>
      </Section>
      <Section title="Promotion slider, SliderSectionComponent">
        <DynamicComponent
          showOnly={[DYNAMIC_COMPONENT.HOME_SLIDER_SECTION]}
          isLandscapeTabletWebDevice={useIsWide()}
        />
      </Section>
    </>
  );
}
