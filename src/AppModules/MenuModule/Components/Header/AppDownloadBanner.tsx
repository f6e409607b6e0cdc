/*
 * Draws a card that invites to the takeaway's app, with a badge for each of two app shops. The
 * links come from the store's configuration, and a badge without a usable link leaves itself out,
 * so the card may stand with two badges, one or none. A wide screen changes the background, the
 * sizes and the place of the badges, but not the content.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Grid } from '#/K3VBaseModule/UI/CustomUI/Grid/Grid';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { Image } from '#/K3VBaseModule/UI/CustomUI/Image/Image';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { IMAGES } from '../../MenuConstants';

/**
 * The link may be undefined, because the configuration may not be there yet or may not name an app
 * for that shop.
 */
interface BadgeProps {
  readonly link: string | undefined;
  readonly picture: string;
  readonly label: string;
}

/**
 * The label on the link names the shop for screen readers, so the picture has an empty alt text
 * and isn't read out as well.
 */
function StoreBadge({ link, picture, label }: BadgeProps) {
  // The check is made here so that callers can pass the link as it comes. It also narrows the type
  // to a string for the press below.
  if (!isValidString(link)) return null;
  return (
    <K3VTouchableOpacity role="link" aria-label={label} onPress={() => void openLink(link)}>
      <Image source={{ uri: picture }} width={120} height={40} resizeMode="contain" alt="" />
    </K3VTouchableOpacity>
  );
}

/** On a takeaway's own site: there is an app too. */
export function AppDownloadBanner() {
  const texts = useTexts();
  const isWide = useIsWide();
  // Read with "?." below: without a configuration both links are undefined, and the card shows its
  // texts alone.
  const store = useAppSelector(selectStoreConfigResponse);
  return (
    <Card
      bordered
      // Its picture is pale in both themes.
      color="defaultWhite"
      bgImage={isWide ? IMAGES.WEB_BANNER : IMAGES.MOBILE_BANNER}
      style={!isWide && { marginHorizontal: 12, marginVertical: 8 }}
    >
      <Grid gutter={6} alignItems="center">
        <Grid.Column size="auto">
          <Image
            source={{ uri: IMAGES.MOBILE_DOWNLOAD_ICON }}
            width={isWide ? 44 : 30}
            height={isWide ? 66 : 50}
            resizeMode="contain"
            alt=""
          />
        </Grid.Column>
        <Grid.Column>
          <Heading level={4} size={isWide ? 'h4' : 'h6'} spacing="none" color="defaultBlack">
            {texts.DOWNLOAD_OUR_APP_ORDER_NOW}
          </Heading>
          <Typography variant={isWide ? 'subtitle1' : 'body1'} color="defaultBlack">
            {texts.GET_OUR_APP}
          </Typography>
        </Grid.Column>
        <Grid.Column size={{ sm: 12, md: 12, lg: 12, xl: 'auto' }}>
          <View style={{ flexDirection: 'row', gap: 8, paddingTop: isWide ? 0 : 8 }}>
            <StoreBadge link={store?.ios_link} picture={IMAGES.APP_STORE} label="App Store" />
            <StoreBadge
              link={store?.android_link}
              picture={IMAGES.PLAY_STORE}
              label="Google Play"
            />
          </View>
        </Grid.Column>
      </Grid>
    </Card>
  );
}
