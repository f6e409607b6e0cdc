/*
 * Draws the picture strip at the head of the top-10 tab, with the searched place laid over it. The
 * wide flag picks both the picture and the height, and the height that layout really gives goes
 * back to the parent through a callback. The header action is exported by itself too, so that the
 * same setup can stand where there is no picture.
 */
import { type LayoutChangeEvent, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderAction } from '#/AppModules/GroceryModule/Components/HeaderAction';
import { SCREEN_NAME } from '#/K3VBaseModule/Constants/AppConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Picture } from '#/platform/ui/picture';
import { TOP_10_BANNER_HEIGHT } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { getTop10BannerImage } from '#/YumviaApp/TakeawayListModule/Utils/listPictures';

type HeaderActionProps = Parameters<typeof HeaderAction>[0];

/** The searched place alone, which the site's own bar shows in wide layouts. */
export const Top10HeaderAction = (props: Omit<HeaderActionProps, 'screenName'>) => (
  <HeaderAction
    {...props}
    screenName={SCREEN_NAME.TOP_10_LIST}
    showPostCodePicker={!useIsWide()}
    showSearchIcon={false}
    showFilterIcon={false}
    showOrderTypeToggle={false}
  />
);

interface Top10BannerProps {
  readonly onMeasured?: (height: number) => void;
}

export function Top10Banner({ onMeasured }: Top10BannerProps) {
  const texts = useTexts();
  const styles = useStyles();
  const { defaultWhite } = useColors();
  const { top } = useSafeAreaInsets();
  const isWide = useIsWide();
  // On narrow layouts the top inset is added to the constant: an inset of 47 makes the strip 47
  // taller, and the picture, which starts below the inset, keeps its full height. The wide height
  // has no such addition, so an inset there would come out of the picture's room.
  const height = isWide ? TOP_10_BANNER_HEIGHT.web : TOP_10_BANNER_HEIGHT.mobile + top;
  // Layout runs this again when the size changes, so a new inset reaches the parent too.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => onMeasured?.(nativeEvent.layout.height);
  return (
    <View style={[styles.banner, { height, paddingTop: top }]} onLayout={measure}>
      <Picture
        source={{ uri: getTop10BannerImage(isWide) }}
        alt={texts.TOP_10}
        resizeMode="contain"
        style={[styles.picture, { top }]}
      />
      <Top10HeaderAction
        postCodePickerTextColor={defaultWhite}
        postCodePickerIconColor={defaultWhite}
      />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  // The picture's own ground goes on beside it.
  banner: { overflow: 'hidden', backgroundColor: '#4B1A33' },
  picture: { position: 'absolute', left: 0, right: 0, bottom: 0 },
}));
