/*
 * Renders one cell in a grid with a single screen mode switched on and checks the flattened style
 * of the column. The table pairs a size and a mode with the style they should give, for plain
 * sizes and for a map by mode.
 */
import { render } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { MyResponsiveContext } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { INITIAL_MODES, type ScreenModes } from '#/K3VBaseModule/Utils/ScreenModes';
import { Grid } from './Grid';

/**
 * Of twelve parts these are 100%, 50% and 25%.
 */
const byMode = { sm: 12, md: 6, lg: 3 };

it.each<[Parameters<typeof Grid.Column>[0]['size'], keyof ScreenModes, object]>([
  [6, 'isSmallScreenMode', { width: '50%' }],
  ['auto', 'isSmallScreenMode', { width: undefined, flexGrow: 0 }],
  [undefined, 'isSmallScreenMode', { width: '100%', flexGrow: 1 }],
  [byMode, 'isSmallScreenMode', { width: '100%' }],
  [byMode, 'isTabletPortraitMode', { width: '50%' }],
  [byMode, 'isTabletLandscapeMode', { width: '25%' }],
])('a column of size %j in %s', (size, mode, expected) => {
  const { getByText } = render(
    <MyResponsiveContext value={{ ...INITIAL_MODES, [mode]: true }}>
      <Grid>
        <Grid.Column size={size}>
          <Text>cell</Text>
        </Grid.Column>
      </Grid>
    </MyResponsiveContext>,
  );
  const column = getByText('cell').parent?.parent;
  // The padding of 12 is the grid's default gutter, handed down by context.
  expect(StyleSheet.flatten(column?.props.style)).toMatchObject({
    ...expected,
    paddingHorizontal: 12,
  });
});
