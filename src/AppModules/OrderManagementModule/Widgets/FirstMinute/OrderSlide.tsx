import { Animated, useWindowDimensions, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import { useGlideIn } from '#/K3VBaseModule/UI/Theme/useGlideIn';
import { isLandscapeDevice, isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { OrderRecord } from '../../OrderManagementModels';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { IndeterminateProgress } from './IndeterminateProgress';
import { createAnimationData } from './orderSlides';

interface OrderSlideProps {
  /** None before the first one is due. */
  readonly slide: number | undefined;
  readonly order: OrderRecord;
  readonly screenName: string;
}

const FADE_MS = 700;
const SLIDE_IN_MS = 300;
const HIDDEN_ABOVE = -200;

/** What the customer reads while he waits, under a sign that the app waits as well. */
export function OrderSlide({ slide, order, screenName }: OrderSlideProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isDark = useIsDark();
  const { width, height } = useWindowDimensions();
  const data =
    slide === undefined ? undefined : createAnimationData({ texts, isDark, order })[slide];
  // A site doesn't fade it.
  const opacity = useGlideIn(isWeb() ? 1 : 0, 1, FADE_MS, data !== undefined);
  const translateY = useGlideIn(HIDDEN_ABOVE, 0, SLIDE_IN_MS);
  const picture = { width: width * 1.25, height: height / (isLandscapeDevice ? 4 : 5) };
  return (
    <View style={styles.area}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <IndeterminateProgress />
        {data && (
          <Animated.View style={[styles.slide, { opacity }]}>
            <View style={styles.picture}>
              <K3VFastImage
                source={{ uri: data.imagePath }}
                resizeMode="contain"
                accessible={false}
                style={picture}
              />
            </View>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.ORDER_STATUS_DESCRIPTION}
              aria-live="polite"
              style={styles.text}
            >
              {data.text}
            </K3VText>
          </Animated.View>
        )}
      </Animated.View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  area: { overflow: 'hidden', marginHorizontal: 16, marginVertical: 10 },
  slide: { minHeight: 180, alignItems: 'center' },
  picture: {
    minWidth: 150,
    minHeight: 150,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
  },
  // Room for two lines: what stands below keeps its place.
  text: {
    ...typography('MEDIUM', 14, 20),
    minHeight: 40,
    textAlign: 'center',
    color: colors.textMain,
  },
}));
