/*
 * Shows a centred picture with a message over it, and logs a screen view when it appears. The
 * caller may replace the picture, the message or both; whatever is left out comes from the app's
 * own images and texts.
 */
import { memo, useEffect } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { getNoStoreImages } from '#/K3VBaseModule/Images/DefaultImages';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { SCREEN_NAME } from '../TakeawayListConstants';

interface TakeawayErrorPageProps {
  readonly source?: ImageSourcePropType;
  /**
   * Only null or undefined falls back to the translated text; an empty string counts as given and
   * shows no words.
   */
  readonly message?: string;
}

const screenName = SCREEN_NAME.HOME_SCREEN;

/** Stands in place of a list that has no takeaway. */
export const TakeawayErrorPage = memo(function TakeawayErrorPage(props: TakeawayErrorPageProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { primaryColor } = useColors();
  // The empty dependency list logs one view per mount, not one for each new message or picture.
  useEffect(() => logScreen(ANALYTICS_SCREENS.TAKEAWAY_ERROR), []);
  return (
    <View role="status" style={styles.page}>
      <K3VImage
        screenName={screenName}
        id="no_takeaway_image"
        source={props.source ?? getNoStoreImages()}
        // The app's own is drawn in one colour.
        tintColor={props.source ? undefined : primaryColor}
        resizeMode="contain"
        style={styles.picture}
      />
      <K3VText screenName={screenName} id="no_takeaway_text" style={styles.message}>
        {props.message ?? texts.SORRY_NO_TAKEAWAY_FOUND}
      </K3VText>
    </View>
  );
});

/**
 * The message is out of the flow, so the page's centring puts it in the middle whatever the
 * picture does. The picture is 300 high and lifted by 105, so its lower edge lies 45 below that
 * middle.
 */
const useStyles = makeStyles((colors) => ({
  page: { flexGrow: 1, minHeight: 400, alignItems: 'center', justifyContent: 'center' },
  // Lifted, so that the message in the middle stands on the picture's empty margin.
  picture: { width: 300, height: 300, top: -105 },
  message: {
    ...typography('REGULAR', 18),
    position: 'absolute',
    maxWidth: 250,
    textAlign: 'center',
    color: colors.textMain,
  },
}));
