import { useState } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { getBannerImageUrl } from '#/AppModules/MenuModule/Utils/menuLinks';
import { getDefaultTALogoSmall } from '#/K3VBaseModule/Images/DefaultImages';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { hexToRgba, isLightColor } from '#/K3VBaseModule/UI/Theme/colorMath';
import { useColors, useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidURL } from '#/K3VBaseModule/Utils/Guards';
import { getRandomColorForTakeawayList } from '#/K3VBaseModule/Utils/ScreenModes';
import { Picture } from '#/platform/ui/picture';
import pattern from '#/YumviaApp/Images/card_pattern.png';
import { VIEW_ID } from '../../TakeawayListViewIds';

export interface CardPictureProps {
  readonly screenName: string;
  readonly itemName: string;
  readonly appName?: string;
  readonly town?: string;
  readonly bannerUrl?: string | null;
  readonly logoUrl?: ImageSourcePropType;
  /** Picks the tint behind the logo. The takeaway's own number keeps it under every filter. */
  readonly index?: number;
  readonly customBannerStyle?: StyleProp<ImageStyle>;
}

/**
 * The takeaway's banner; without one, or when it doesn't come, its logo on a pattern. Lists draw only
 * the cards near the window, so no picture has to wait.
 */
export function CardPicture(props: CardPictureProps) {
  const { screenName, itemName, appName, town, logoUrl, index = 0 } = props;
  const colors = useColors();
  const isDark = useIsDark();
  const [failed, setFailed] = useState<string>();
  const uri = getBannerImageUrl(props.bannerUrl);
  const ids = { screenName, id: `${itemName}_${VIEW_ID.TAKEAWAY_IMAGE}` };

  if (isValidURL(uri) && uri !== failed)
    return (
      <K3VFastImage
        {...ids}
        source={{ uri }}
        loading="eager"
        aria-label={[appName, itemName, town].filter(Boolean).join(' - ')}
        style={[styles.fill, props.customBannerStyle]}
        onError={() => setFailed(uri)}
      />
    );

  const tint = getRandomColorForTakeawayList(index, logoUrl, colors);
  // Two of the tints are pale in both themes, and would glare in the dark.
  const backgroundColor = isDark && isLightColor(tint) ? hexToRgba(tint, 0.08) : tint;
  return (
    <View style={[styles.fill, styles.centre, { backgroundColor }]}>
      <Picture source={pattern} loading="eager" style={styles.fill} />
      <View style={[styles.frame, { backgroundColor: colors.defaultWhite }]}>
        <K3VFastImage
          {...ids}
          source={logoUrl}
          loading="eager"
          defaultImage={getDefaultTALogoSmall(appName)}
          resizeMode="contain"
          aria-label={itemName}
          style={styles.logo}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', width: '100%', height: '100%' },
  centre: {
    alignItems: 'center',
    justifyContent: 'center',
  },
  frame: { padding: 3, borderRadius: 11, boxShadow: '0 2px 10px rgba(0, 0, 0, 0.14)' },
  logo: { width: 100, height: 100, borderRadius: 8 },
});
