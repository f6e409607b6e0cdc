/*
 * Renders samples of the layout components, from app bar and headings to grid, cards and columns,
 * grouped in one `Section` per component or family, with `State` labelling the app bar's
 * variations. The lists of text variants and card elevations are worked out once when the module
 * loads, and `Layout` maps over them on each render. Nothing here holds state, and the handlers do
 * nothing, so presses have no effect on the page itself. The result is a fragment, which leaves
 * the arrangement of the sections to the parent.
 */
import { View } from 'react-native';
import { Box } from '#/K3VBaseModule/UI/CustomUI/Box/Box';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Grid } from '#/K3VBaseModule/UI/CustomUI/Grid/Grid';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { Icon } from '#/K3VBaseModule/UI/CustomUI/Icons/Icon';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/K3VAppBar';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { Separator } from '#/K3VBaseModule/UI/CustomUI/Separator/Separator';
import { SizedBox } from '#/K3VBaseModule/UI/CustomUI/SizedBox/SizedBox';
import { TwoColumnLayout } from '#/K3VBaseModule/UI/CustomUI/TwoColumnLayout/TwoColumnLayout';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { Widget } from '#/K3VBaseModule/UI/CustomUI/Widget/Widget';
import { theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Section, State } from './Section';

/**
 * The colour roles sit beside the text levels in the same theme object. Taking `colors` out here
 * keeps it from being drawn below as if it were a text variant.
 */
const { colors: _roles, ...LEVELS } = theme.typography;
/**
 * `Object.keys` is typed as plain strings, so the cast restores the names that the `variant` prop
 * accepts. Because the list comes from the theme, a level added there shows up in the gallery
 * without a change here, in the theme's own order.
 */
const VARIANTS = Object.keys(LEVELS) as (keyof typeof LEVELS)[];
/**
 * `as const` keeps the literal names; without it they would widen to `string` and lose their link
 * to the values `elevation` accepts. The entry 'none' also switches the border on: the first card
 * gets `bordered` true, while 'xs', 'sm' and 'md' get false.
 */
const SIZES = ['none', 'xs', 'sm', 'md'] as const;
/**
 * Shared handler for samples that take a press callback but have nothing to do with it.
 */
const nothing = () => undefined;

/**
 * Makes the extent of a grid column visible by giving its label a coloured background. `children`
 * is typed as a string, so a number has to be written as text, as in the cells marked 6 and 4.
 */
const Cell = ({ children }: { children: string }) => {
  // The colour comes from a hook, so it has to be read while rendering and can't move to the
  // constants above.
  const { greyDark } = useColors();
  return (
    <Box py="sm" mb="sm" style={{ backgroundColor: greyDark, alignItems: 'center' }}>
      <Typography variant="caption">{children}</Typography>
    </Box>
  );
};

/**
 * The labels in the grid repeat the sizes given to the columns, so change both together. Two
 * columns of 6 add up to 12, then a 4 stands next to an 'auto', and the last column goes from 12
 * at `sm` to 6 at `md` and 3 at both `lg` and `xl`. `TwoColumnLayout` receives functions rather
 * than elements, so it is up to that component when each side is built.
 */
export function Layout() {
  return (
    <>
      <Section title="K3VAppBar">
        <K3VAppBar title="Order details" handleLeftActionPress={nothing} />
        <State name="title by itself, actions, flat">
          <K3VAppBar
            title="Help"
            icon={FONT_ICON.CLOSE}
            alongBackButton={false}
            showElevation={false}
            handleLeftActionPress={nothing}
            actions={
              <K3VIcon icon={FONT_ICON.SEARCH} size={24} aria-label="Search" onPress={nothing} />
            }
          />
        </State>
        <State name="own middle and a second row">
          <K3VAppBar
            handleLeftActionPress={nothing}
            customView={<Typography color="textGrey">221B Baker Street</Typography>}
            additionalFieldsView={
              <Box p="sm">
                <Typography variant="caption">Delivery in 25 to 40 minutes</Typography>
              </Box>
            }
          />
        </State>
        <State name="a title that is too long">
          <K3VAppBar
            title="Everything you ever wanted to know about your order and its allergens"
            handleLeftActionPress={nothing}
          />
        </State>
      </Section>
      <Section title="Typography">
        {VARIANTS.map((variant) => (
          <Typography key={variant} variant={variant} numberOfLines={1}>
            {variant} Fresh from the oven
          </Typography>
        ))}
      </Section>
      <Section title="Heading">
        <Heading level={3} size="h4" spacing="none">
          Popular near you
        </Heading>
        <Heading level={3} size="h6" spacing="none" icon={FONT_ICON.CLOCK} color="primaryColor">
          Open until 23:00
        </Heading>
      </Section>
      <Section title="Widget">
        <Widget
          title="Order again"
          btnComponent={
            <Button variant="flat" color="info" size="sm" onPress={nothing}>
              View all
            </Button>
          }
        >
          <Typography>Two pizzas and a salad from Tavola</Typography>
        </Widget>
      </Section>
      <Section title="Separator, K3VDivider, SizedBox">
        <Separator />
        <Separator text="or" />
        <Separator height="xs" />
        <View>
          <K3VDivider />
          <SizedBox />
          <K3VDivider />
        </View>
      </Section>
      <Section title="Grid, Column">
        <Grid containerPadding={0}>
          <Grid.Column size={6}>
            <Cell>6</Cell>
          </Grid.Column>
          <Grid.Column size={6}>
            <Cell>6</Cell>
          </Grid.Column>
          <Grid.Column size={4}>
            <Cell>4</Cell>
          </Grid.Column>
          <Grid.Column size="auto">
            <Cell>auto</Cell>
          </Grid.Column>
          <Grid.Column size={{ sm: 12, md: 6, lg: 3, xl: 3 }}>
            <Cell>12, 6 or 3</Cell>
          </Grid.Column>
        </Grid>
      </Section>
      <Section title="Card">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
          {SIZES.map((elevation) => (
            <Card key={elevation} elevation={elevation} bordered={elevation === 'none'}>
              <Typography>{elevation}</Typography>
            </Card>
          ))}
        </View>
        <Card
          bordered
          showBack
          showClose
          headerBorder
          title="Your basket"
          onRequestBack={nothing}
          footer={<Button onPress={nothing}>Go to checkout</Button>}
        >
          <Typography>Margherita</Typography>
          <Separator my="sm" />
          <Typography color="textGrey">£8.50</Typography>
        </Card>
        <Card bordered title="Filters" headerButton={<Icon icon={FONT_ICON.RESET} size={22} />}>
          <Typography>Free delivery</Typography>
        </Card>
      </Section>
      <Section title="TwoColumnLayout, Page, Section">
        <TwoColumnLayout
          main={() => (
            <Card>
              <Typography>Main column</Typography>
            </Card>
          )}
          aside={() => (
            <Card>
              <Typography>Side column, on wide screens</Typography>
            </Card>
          )}
        />
      </Section>
    </>
  );
}
