import { type LayoutChangeEvent, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StoreStatusIndicator } from '#/AppModules/MenuModule/Components/TopBar/StoreStatusIndicator';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VImageBackground } from '#/K3VBaseModule/UI/CustomUI/K3VImageBackground/K3VImageBackground';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import groceries from '#/YumviaApp/TakeawayListModule/Image/GroceryImage.png';
import { ListOrderTypeToggle } from '#/YumviaApp/TakeawayListModule/Screens/TakeawaySearchList/OrderTypeChoice';
import { getGroceryBannerImage } from '#/YumviaApp/TakeawayListModule/Utils/listPictures';
import { selectOnlyOrderType, selectShowsGroceryToggle } from '../GrocerySelectors';
import { HeaderAction } from './HeaderAction';

interface GroceryHeadProps {
  readonly selectedFilterList: readonly string[];
  readonly handleSearchIcon: (isSticky: boolean) => void;
  readonly handleFilterIconOnPress: () => void;
  readonly onMeasured?: (height: number) => void;
}

const screenName = SCREEN_OPTIONS.GROCERY.route_name;

export function GroceryToggle() {
  return useAppSelector(selectShowsGroceryToggle) ? (
    <ListOrderTypeToggle screenName={screenName} />
  ) : null;
}

/** The banner with the searched place, and below it how the shops hand their orders over. */
export function GroceryHead({ onMeasured, ...actions }: GroceryHeadProps) {
  const texts = useTexts();
  const styles = useStyles();
  const { defaultWhite } = useColors();
  const { top } = useSafeAreaInsets();
  const isWide = useIsWide();
  const only = useAppSelector(selectOnlyOrderType);
  const hasToggle = useAppSelector(selectShowsGroceryToggle) && !isWide;
  const measure = ({ nativeEvent }: LayoutChangeEvent) => onMeasured?.(nativeEvent.layout.height);
  return (
    <View onLayout={measure}>
      <K3VImageBackground
        source={{ uri: getGroceryBannerImage(isWide) }}
        style={[styles.banner, isWide && styles.wide, { paddingTop: top }]}
      >
        <HeaderAction
          {...actions}
          screenName={screenName}
          showOrderTypeToggle={false}
          postCodePickerTextColor={defaultWhite}
          postCodePickerIconColor={defaultWhite}
        />
        <View style={styles.titleBlock}>
          <View style={styles.texts}>
            <K3VText role="heading" aria-level={1} style={styles.title}>
              {texts.GROCERY}
            </K3VText>
            <K3VText style={styles.subtitle}>{texts.GROCERY_SUBCONTENT}</K3VText>
          </View>
          <K3VImage source={groceries} resizeMode="contain" alt="" style={styles.picture} />
        </View>
      </K3VImageBackground>
      {only && (
        <View style={styles.strip}>
          <StoreStatusIndicator screenName={screenName} defaultOrderType={only} />
        </View>
      )}
      {hasToggle && (
        <View style={styles.strip}>
          <GroceryToggle />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  // Its own colour until the picture is there: the words on it are white.
  banner: { overflow: 'hidden', backgroundColor: '#174F34' },
  // In line with the page below.
  wide: { paddingHorizontal: '4%' },
  titleBlock: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 4,
    paddingBottom: 16,
  },
  texts: { flex: 1, gap: 4 },
  title: { ...typography('BLACK', 26, 32), color: colors.defaultWhite },
  subtitle: { ...typography('REGULAR', 15, 21), color: colors.defaultWhite },
  picture: { width: 120, height: 120 },
  strip: { paddingHorizontal: 16, paddingVertical: 10 },
}));
