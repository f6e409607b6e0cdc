/*
 * Draws one cuisine tile, with an icon, a picture or a placeholder above the name. The props alone
 * decide what it is: a press handler makes it touchable, and a defined selection makes that
 * touchable a check box. It keeps no state, so a picture that fails is reported through onError,
 * and the placeholder appears only when the caller passes errorImage back as false.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { VIEW_ID } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsConstants';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { decoded } from '#/K3VBaseModule/Utils/decoded';

interface CuisineBoxProps {
  readonly screenName: string;
  readonly itemName: string;
  readonly image?: string | null;
  /** In place of a picture. */
  readonly icon?: IconName;
  /** Given, it makes the tile a check box. */
  readonly isSelected?: boolean;
  /**
   * Here it only chooses which placeholder stands in for a missing or failed picture.
   */
  readonly isGrocery?: boolean;
  readonly fixedWidth?: boolean;
  /**
   * Comes after the theme's own image style, so its height wins.
   */
  readonly imageHeight?: { readonly height: number };
  /** False once the picture has failed. */
  readonly errorImage?: boolean;
  /**
   * Goes on the picture or its placeholder, but not on an icon given by the caller.
   */
  readonly automationId?: string;
  /**
   * Goes on the tile as a whole, whether it can be pressed or not.
   */
  readonly viewId?: string;
  readonly style?: StyleProp<ViewStyle>;
  /** Without it the tile is only looked at. */
  readonly onPress?: () => void;
  readonly onError?: () => void;
}

/**
 * Tries three things in order: the caller's icon, then the placeholder if there is no usable
 * picture, then the picture itself. An icon therefore wins even when an image is given too.
 */
function TilePicture(props: CuisineBoxProps) {
  // Defaults to true, so a caller that does not track failures still gets the picture.
  const { screenName, itemName, image, icon, errorImage = true } = props;
  const styles = useStyles();
  const { iconColor } = useColors();
  const ids = { screenName, id: props.automationId };
  if (icon) return <K3VIcon icon={icon} size={48} />;
  // Null, undefined and an empty address all lead to the placeholder, as does a picture reported
  // as failed.
  if (!image || !errorImage) {
    const placeholder = props.isGrocery ? FONT_ICON.GROCERY : FONT_ICON.IMAGE;
    return <K3VIcon {...ids} icon={placeholder} size={40} color={iconColor} />;
  }
  // An address may arrive already escaped, and encodeURI escapes the percent sign as well: "%20"
  // would become "%2520". That is why it goes through decoded first.
  return (
    <K3VFastImage
      {...ids}
      source={{ uri: encodeURI(decoded(image)) }}
      loading="eager"
      resizeMode="contain"
      aria-label={itemName}
      // Its name stands below.
      accessible={false}
      style={styles.picture}
      onError={props.onError}
    />
  );
}

/** The tile of a cuisine: its picture over its name. */
export function CuisineBox(props: CuisineBoxProps) {
  const { screenName, itemName, isSelected, viewId = VIEW_ID.CUISINE_VIEW, onPress } = props;
  const styles = useStyles();
  const { primaryColor } = useColors();
  // Entries that are false or undefined are skipped, so a tile without a selection looks like an
  // unticked one.
  const tile = [styles.tile, props.fixedWidth && styles.fixed, isSelected && styles.selected];
  // Built once and placed in either wrapper below, so that a tile looks the same with and without
  // a press handler. The inner test id is left off for the "see more" tile, which needs the viewId
  // passed in to equal this constant.
  const content = (
    <>
      <View
        testID={viewId === VIEW_ID.SEE_MORE_TOUCHABLE ? undefined : VIEW_ID.CUISINE_VIEW}
        style={[styles.area, props.imageHeight]}
      >
        <TilePicture {...props} />
      </View>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.CUISINE_NAME}${itemName}`}
        role="heading"
        aria-level={tokens.text.level}
        numberOfLines={1}
        style={[styles.name, isSelected && styles.selectedName]}
      >
        {itemName}
      </K3VText>
      {isSelected && (
        <View style={styles.tick}>
          <K3VIcon icon={FONT_ICON.NOTIFY_SUCCESS} size={26} color={primaryColor} />
        </View>
      )}
    </>
  );
  // Undefined and false differ here: undefined gives a button, false a check box that is not
  // ticked. The caller's style goes on the outer view, clear of the tile's own background.
  return (
    <View style={props.style}>
      {onPress ? (
        <K3VTouchableOpacity
          screenName={screenName}
          id={viewId}
          role={isSelected === undefined ? 'button' : 'checkbox'}
          aria-checked={isSelected}
          aria-label={itemName}
          activeOpacity={0.7}
          style={tile}
          onPress={() => onPress()}
        >
          {content}
        </K3VTouchableOpacity>
      ) : (
        <View {...setTestId(screenName, viewId)} style={tile}>
          {content}
        </View>
      )}
    </View>
  );
}

/**
 * CuisineBox uses this above its declaration, which works because the component renders only after
 * the module has run.
 */
const tokens = theme.microComponents.cuisine.cuisineBox;

/**
 * The tick's radius of 13 is half its icon's size of 26, which makes a white disc behind it.
 */
const useStyles = makeStyles((colors) => ({
  tile: { paddingVertical: theme.spacing[tokens.py], borderRadius: tokens.borderRadius },
  fixed: { width: tokens.maxWidth },
  selected: { backgroundColor: colors[tokens.selectionBackground] },
  area: { ...tokens.image, justifyContent: 'center' },
  picture: {
    height: '100%',
    maxWidth: '100%',
    aspectRatio: 1,
    alignSelf: 'center',
    borderRadius: tokens.borderRadius,
    overflow: 'hidden',
  },
  name: {
    ...typography('REGULAR', 12),
    paddingTop: 4,
    paddingHorizontal: 4,
    textAlign: 'center',
    color: colors[tokens.text.color],
  },
  selectedName: typography('BOLD'),
  tick: { position: 'absolute', top: 2, right: 2, borderRadius: 13, backgroundColor: colors.white },
}));
