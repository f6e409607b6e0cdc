import { useLayoutEffect, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { AccountButton, SiteLogo } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/SiteParts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getDefaultHeaderHeight } from '#/Navigation/Header/getDefaultHeaderHeight';
import K3VWebContainer from '../Page/K3VWebContainer';
import { MetaTagsWeb } from '../Seo/MetaTagsWeb';
import { SearchFront } from './SearchFront';
import { TakeawayFront } from './TakeawayFront';

/** Several routes show the front page, each without a header; a narrow one has no way back either. */
function useSiteHeader({ navigation, route: { name } }: ScreenProps) {
  const isWide = useIsWide();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: true,
      headerStyle: isWide ? undefined : { paddingHorizontal: 10 },
      headerLeft: isWide ? undefined : () => <SiteLogo screenName={name} />,
      headerRight: isWide ? undefined : () => <AccountButton screenName={name} />,
    });
  }, [navigation, name, isWide]);
}

/** A site's front page. It is a visitor's first download: no list, form or map comes with it. */
export default function WebAppComponent(props: ScreenProps) {
  const styles = useStyles();
  const screenName = props.route.name;
  useSiteHeader(props);
  // What comes late below it must not move it, from its first frame on.
  const page = useWindowDimensions();
  const [minHeight, setMinHeight] = useState(page.height - getDefaultHeaderHeight(page, 0));
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.grows}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setMinHeight(nativeEvent.layout.height)}
    >
      <MetaTagsWeb page={SCREEN_OPTIONS.HOME_SCREEN.route_name} />
      <K3VWebContainer
        fullWidth
        setMinimumHeight={false}
        contentStyle={[styles.grows, { minHeight }]}
      >
        {isCustomerApp() ? (
          <TakeawayFront screenName={screenName} />
        ) : (
          <SearchFront screenName={screenName} />
        )}
      </K3VWebContainer>
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.white },
  grows: { flexGrow: 1 },
}));
