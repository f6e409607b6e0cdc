/*
 * Lays out a screen's top bar: a left sign, then a logo, a middle part and actions, each shown on
 * its own conditions. The title appears either beside the left sign, as part of that pressable
 * area, or in the middle, never in both. On the web a logo turns the outer view into a row, which
 * makes room for the account button next to the bar. An optional strip of further fields follows
 * the bar itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { FONT_ICON, type IconName } from '../Icons/IconNames';
import { K3VView } from '../K3VView/K3VView';
import { BarTitle } from './BarTitle';
import { LeftAction } from './LeftAction';
import { AccountButton, SiteLogo } from './SiteParts';

export interface K3VAppBarProps extends Pick<TestIdProps, 'screenName'> {
  /**
   * Goes to the title, wherever it is shown; the left sign's area has a fixed id of its own.
   */
  readonly id?: string;
  readonly title?: string;
  /** The sign at the left end. */
  readonly icon?: IconName;
  readonly showLeftIcon?: boolean;
  /** Goes back without it. */
  readonly handleLeftActionPress?: () => void;
  /** Puts the title beside the left sign, as a part of what can be pressed. */
  readonly alongBackButton?: boolean;
  /**
   * Acts on the title in the middle; the one beside the left sign depends on `alongBackButton`.
   */
  readonly hideTitle?: boolean;
  /** In the middle, in place of the title. */
  readonly customView?: ReactNode;
  readonly customViewStyle?: StyleProp<ViewStyle>;
  readonly actions?: ReactNode;
  readonly customActionContainerStyle?: StyleProp<ViewStyle>;
  /** A row of its own under the bar. */
  readonly additionalFieldsView?: ReactNode;
  readonly headerStyle?: StyleProp<ViewStyle>;
  /** Without it the bar is flat and of a fixed height. */
  readonly showElevation?: boolean;
  /** The site's logo; phones show none. */
  readonly showLogo?: boolean;
  /**
   * Has an effect only while the logo is shown.
   */
  readonly showLogin?: boolean;
}

/**
 * The raised bar takes this share of the window's height, held between the two limits below.
 */
const SHARE_OF_WINDOW = 0.075;
const LOWEST = 56;
const HIGHEST = 80;

/**
 * `beside` leaves a tenth of the row's free width unclaimed for the account button. `title` has a
 * widest share so that a long one leaves room for the actions.
 */
const useStyles = makeStyles((colors) => ({
  outer: { zIndex: 1 },
  bar: {
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.white,
    zIndex: 1,
  },
  flat: { height: 60 },
  raised: { boxShadow: '0 2px 4.62px rgba(0, 0, 0, 0.1)' },
  beside: { flex: 0.9 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  middle: { flex: 1, paddingLeft: 10 },
  actions: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  title: { maxWidth: '70%', fontSize: setFont(18) },
  more: { backgroundColor: colors.grey },
}));

/** The bar at the top of a screen that draws its own header. */
export function K3VAppBar({
  screenName = '',
  id = '',
  title,
  icon = FONT_ICON.BACK,
  showLeftIcon = true,
  handleLeftActionPress,
  alongBackButton = true,
  hideTitle = false,
  customView,
  customViewStyle,
  actions,
  customActionContainerStyle,
  additionalFieldsView,
  headerStyle,
  showElevation = true,
  showLogo = false,
  showLogin = true,
}: K3VAppBarProps) {
  const styles = useStyles();
  const window = useWindowDimensions();
  const isWide = useIsWide();
  const hasLogo = showLogo && isWeb();
  // A window 800 high gives 60; one of 600 would give 45 and is raised to 56, and one of 1200
  // would give 90 and is cut to 80.
  const height = Math.max(LOWEST, Math.min(HIGHEST, window.height * SHARE_OF_WINDOW));

  function middle() {
    // A view given by the caller wins over the title, and its style replaces the standard one
    // instead of adding to it.
    if (customView) return <View style={customViewStyle ?? styles.middle}>{customView}</View>;
    // With `alongBackButton`, which is the default, the title is handed to the left action. A bar
    // without a left sign therefore has to turn that off for its title to show.
    if (alongBackButton || hideTitle || !title) return null;
    return (
      <BarTitle screenName={screenName} id={id} style={styles.title}>
        {title}
      </BarTitle>
    );
  }
  // The order of the bar's styles counts: `headerStyle` comes after the height and can change it,
  // while the share of the row beside the account button comes last and holds against it.
  return (
    <View
      style={[
        styles.outer,
        { paddingBottom: isWide ? 0 : 5 },
        hasLogo && { flexDirection: 'row' as const },
      ]}
    >
      <View
        style={[
          styles.bar,
          showElevation ? [styles.raised, { height }] : styles.flat,
          headerStyle,
          hasLogo && styles.beside,
        ]}
      >
        <View style={styles.row}>
          {showLeftIcon && (
            <LeftAction
              screenName={screenName}
              id={id}
              icon={icon}
              title={alongBackButton ? title : undefined}
              onPress={handleLeftActionPress}
            />
          )}
          {hasLogo && <SiteLogo screenName={screenName} />}
          {middle()}
          {actions ? (
            <K3VView screenName={screenName} style={customActionContainerStyle ?? styles.actions}>
              {actions}
            </K3VView>
          ) : null}
        </View>
      </View>
      {additionalFieldsView ? <View style={styles.more}>{additionalFieldsView}</View> : null}
      {hasLogo && showLogin && <AccountButton screenName={screenName} />}
    </View>
  );
}
