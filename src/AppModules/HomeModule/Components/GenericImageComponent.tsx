/*
 * Shows a takeaway's banner across the full width and, where its address fails isValidURL, lays a
 * two-line greeting over the lower part of the picture. The image gets the address as its source
 * and the bundled picture as defaultImage in either case, so the check decides only whether the
 * words appear. The words are drawn after the picture and rely on the styles at the end to be
 * lifted over it.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidURL } from '#/K3VBaseModule/Utils/Guards';
import defaultBanner from '#/YumviaApp/HomeModule/Utils/Images/default_banner_image.png';
import { SCREEN_NAME, VIEW_ID } from '../HomeViewIds';

interface GenericImageComponentProps {
  /**
   * Reaches the two texts only; the picture and its wrapper are filed under HOME_SCREEN whatever
   * is passed.
   */
  readonly screenName: string;
  readonly imageURL: string;
}

/** The takeaway's banner; where its address is no good, a picture of ours that wishes a good meal. */
export function GenericImageComponent({ screenName, imageURL }: GenericImageComponentProps) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View>
      <K3VView screenName={SCREEN_NAME.HOME_SCREEN} id={VIEW_ID.DEFAULT_IMAGE}>
        <K3VFastImage
          screenName={SCREEN_NAME.HOME_SCREEN}
          id={VIEW_ID.DEFAULT_IMAGE_BANNER_COMPONET}
          source={{ uri: imageURL }}
          defaultImage={defaultBanner}
          accessible={false}
          style={styles.picture}
        />
      </K3VView>
      {!isValidURL(imageURL) && (
        <View style={styles.strip}>
          <View style={styles.greeting}>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.DEFAULT_IMAGE_COMPONENT_TITLE_TEXT}
              style={styles.title}
            >
              {texts.TITLE_WISH}
            </K3VText>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.DEFAULT_IMAGE_COMPONENT_SUBTITLE_TEXT}
              style={styles.subtitle}
            >
              {texts.DESCRIPTION_WISH}
            </K3VText>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The strip follows the picture and is the box that the absolute greeting is measured from. Title
 * and subtitle are 60 high each, so the greeting is 120 high; with bottom 21 in a strip of 2 it
 * ends 19 above the picture's lower edge and covers 19 to 139 of its 235. A change to one of these
 * heights moves the words.
 */
const useStyles = makeStyles((colors) => {
  // Without as const, textAlign would widen to string, which a text style does not accept.
  const text = { textAlign: 'center', color: colors.defaultWhite } as const;
  return {
    picture: { width: '100%', height: 235 },
    strip: { height: 2 },
    greeting: { position: 'absolute', bottom: 21, left: 0, right: 0, paddingHorizontal: 16 },
    title: { ...text, ...typography('SEMI_BOLD', 32, 60), height: 60 },
    subtitle: { ...text, ...typography('REGULAR', 16, 24), height: 60 },
  };
});
