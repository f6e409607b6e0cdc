import { type ReactNode, Suspense } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { Box } from '../Box/Box';
import { Grid } from '../Grid/Grid';
import { Page } from '../Page/Page';
import { Section } from '../Section/Section';
import { Typography } from '../Typography/Typography';

interface TwoColumnLayoutProps {
  readonly main: () => ReactNode;
  /** The side column; only wide screens show it. */
  readonly aside?: () => ReactNode;
  readonly header?: () => ReactNode;
  /** Where the side column stops while the page scrolls. */
  readonly top?: number;
  readonly bgColor?: SchemeColorName;
  /** False leaves the side column alone, in the middle. */
  readonly showMain?: boolean;
  /** On the site only. */
  readonly showFooter?: boolean;
  /** For a list that brings its own room above and below. */
  readonly mobileFlatList?: boolean;
}

const ROOM_ABOVE = 32;

// Only browsers know it; a phone's column scrolls with the page.
const sticky = (top: number) =>
  isWeb() ? ({ position: 'sticky', top } as object as ViewStyle) : null;

function Loading() {
  return (
    <View role="status">
      <Typography>{useTexts().LOADING}...</Typography>
    </View>
  );
}

/** A main column with, on wide screens, a second one beside it. */
export function TwoColumnLayout({
  main,
  aside,
  header,
  top = 0,
  bgColor = 'grey',
  showMain = true,
  showFooter = true,
  mobileFlatList = false,
}: TwoColumnLayoutProps) {
  const isWide = useIsWide();
  if (!isWide) {
    return (
      <Suspense fallback={<Loading />}>
        <Section
          bgColor="grey"
          pt={mobileFlatList ? 'none' : 'md'}
          pb={mobileFlatList ? 'none' : 'sm'}
        >
          <Grid>
            <Grid.Column size={12}>{main()}</Grid.Column>
          </Grid>
        </Section>
      </Suspense>
    );
  }
  return (
    <Suspense fallback={<Loading />}>
      <Page bgColor={bgColor} showFooter={isWeb() && showFooter}>
        {header?.()}
        <Section bgColor="transparent" py={header ? 'none' : 'xl'}>
          <Grid justifyContent="center">
            {showMain && (
              <Grid.Column size={{ sm: 12, md: 12, lg: 7, xl: 8 }}>{main()}</Grid.Column>
            )}
            <Grid.Column size={{ sm: 12, md: 12, lg: 5, xl: 4 }}>
              <Box style={sticky(top + ROOM_ABOVE)}>{aside?.()}</Box>
            </Grid.Column>
          </Grid>
        </Section>
      </Page>
    </Suspense>
  );
}
