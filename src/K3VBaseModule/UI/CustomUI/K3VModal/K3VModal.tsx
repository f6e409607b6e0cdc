/*
 * Lays out a heading, a body and up to two answers on a dialog surface and hands them to
 * `ModalPresentation`, which owns the backdrop, the animations and the moment of hiding. The
 * dialog keeps no open state of its own: a press on an answer, beside the dialog or on the back
 * button only calls the caller, who closes it by setting `isVisible` to false. `onModalHide`
 * follows once the leaving animation has ended.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { K3VButton } from '../K3VButton/K3VButton';
import { ModalPresentation } from '../K3VModalWrapper/ModalPresentation';
import { K3VStatusBar } from '../K3VStatusBar/K3VStatusBar';
import { K3VText } from '../K3VText/K3VText';

export interface K3VModalProps {
  readonly isVisible: boolean;
  readonly requestClose?: () => void;
  readonly title?: string | null;
  /**
   * False drops the heading only; the title still names the dialog for a screen reader.
   */
  readonly isTitleVisible?: boolean;
  readonly titleCenter?: boolean;
  readonly titleTextStyle?: StyleProp<TextStyle>;
  readonly description?: string | null;
  readonly descriptionTextStyle?: StyleProp<TextStyle>;
  /** Draws the body in place of the description. */
  readonly customView?: (() => ReactNode) | null;
  /**
   * Without a text the button isn't drawn, and the other one fills the whole row, as both have
   * `flex: 1`.
   */
  readonly positiveButtonText?: string | null;
  /**
   * Doesn't close the dialog by itself; the handler has to change `isVisible`. The same holds for
   * the negative button.
   */
  readonly positiveButtonClicked?: () => void;
  /**
   * A `backgroundColor` in here is also passed to the button as its `color`.
   */
  readonly positiveButtonStyle?: StyleProp<ViewStyle>;
  readonly positiveButtonTextStyle?: StyleProp<TextStyle>;
  readonly positiveButtonDisabled?: boolean;
  readonly negativeButtonText?: string | null;
  readonly negativeButtonClicked?: () => void;
  readonly negativeButtonStyle?: StyleProp<ViewStyle>;
  readonly negativeButtonTextStyle?: StyleProp<TextStyle>;
  /** False keeps the dialog when someone presses beside it; the back button always closes. */
  readonly dialogCancelable?: boolean;
  /**
   * Applies to both buttons, not to title or description.
   */
  readonly textAllCaps?: boolean;
  readonly screenName?: string;
  readonly titleId?: string;
  readonly descriptionId?: string;
  readonly positiveButtonId?: string;
  readonly negativeButtonId?: string;
  /**
   * Null counts as not given, so the default backdrop colour applies.
   */
  readonly backdropColor?: string | null;
  readonly backdropOpacity?: number;
  readonly modalContainerStyle?: StyleProp<ViewStyle>;
  readonly allergyModalStyle?: StyleProp<ViewStyle>;
  readonly onModalHide?: (() => void) | null;
}

/**
 * The surface fills the width it gets up to 420 and is centred beyond that: with the usual margin
 * of 20, a window 390 wide gives 350, one 1000 wide gives 420.
 */
const useStyles = makeStyles((colors) => ({
  content: {
    width: '100%',
    maxWidth: 420,
    alignSelf: 'center',
    padding: 20,
    borderRadius: 8,
    ...dialogSurface(colors),
  },
  title: {
    color: colors.black,
    ...typography('SEMI_BOLD', 18),
    textAlign: 'center',
  },
  centredTitle: { alignSelf: 'center' },
  description: {
    marginTop: 10,
    marginBottom: 20,
    color: colors.black,
    ...typography('REGULAR', 14, 21),
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 20, paddingBottom: 5 },
  positive: { flex: 1 },
  negative: { flex: 1, borderWidth: 2, borderColor: colors.borderColor },
  positiveText: {
    color: colors.buttonTextColor,
    ...typography('REGULAR', 14),
    letterSpacing: 1,
  },
  negativeText: { color: colors.textGrey, fontSize: setFont(14), letterSpacing: 1 },
}));

/** A question or a notice with one or two answers. */
export function K3VModal({
  isVisible,
  requestClose,
  title,
  isTitleVisible = true,
  titleCenter = false,
  description,
  customView,
  positiveButtonText,
  negativeButtonText,
  dialogCancelable = true,
  textAllCaps = true,
  screenName = 'Modal',
  titleId = 'title',
  descriptionId = 'description',
  positiveButtonId = 'positiveButton',
  negativeButtonId = 'negativeButton',
  backdropOpacity = 0.7,
  ...props
}: K3VModalProps) {
  const colors = useColors();
  const styles = useStyles();
  const close = () => requestClose?.();
  // Flattening merges nested style lists, the last colour winning. A colour that isn't a string,
  // such as a platform colour object, gives way to the theme's primary colour below.
  const ownColor = StyleSheet.flatten(props.positiveButtonStyle)?.backgroundColor;

  // Called as a plain function, so `customView` runs as part of this component's render. It must
  // not use hooks itself: they would count as this component's own and change in number when
  // `customView` comes or goes. A component with hooks belongs inside the element it returns.
  function body() {
    // A custom view that returns null leaves the body empty; the description doesn't step in.
    if (customView) return customView();
    if (!isValidString(description)) return null;
    return (
      <K3VText
        screenName={screenName}
        id={descriptionId}
        style={[styles.description, props.descriptionTextStyle]}
      >
        {description}
      </K3VText>
    );
  }
  // `dialogCancelable` takes away only the backdrop's handler, while `onRequestClose` is set in
  // either case. The label uses `||`, so an empty title falls through to the description, and two
  // empty texts give no label at all. The backdrop colour needs `?? undefined` because a default
  // parameter replaces undefined but not null.
  return (
    <ModalPresentation
      isVisible={isVisible}
      style={props.modalContainerStyle}
      backdropColor={props.backdropColor ?? undefined}
      backdropOpacity={backdropOpacity}
      onBackdropPress={dialogCancelable ? close : undefined}
      onRequestClose={close}
      onModalHide={() => props.onModalHide?.()}
      aria-label={title || description || undefined}
    >
      <K3VStatusBar isModal isDark />
      <View style={[styles.content, props.allergyModalStyle]}>
        {title && isTitleVisible ? (
          <K3VText
            screenName={screenName}
            id={titleId}
            role="heading"
            aria-level={2}
            style={[styles.title, titleCenter && styles.centredTitle, props.titleTextStyle]}
          >
            {title}
          </K3VText>
        ) : null}
        {body()}
        <View style={styles.buttons}>
          {negativeButtonText ? (
            <K3VButton
              mode="outlined"
              title={negativeButtonText}
              uppercase={textAllCaps}
              onPress={props.negativeButtonClicked}
              screenName={screenName}
              id={negativeButtonId}
              style={[styles.negative, props.negativeButtonStyle]}
              buttonTextStyle={[styles.negativeText, props.negativeButtonTextStyle]}
            />
          ) : null}
          {positiveButtonText ? (
            <K3VButton
              title={positiveButtonText}
              color={typeof ownColor === 'string' ? ownColor : colors.primaryColor}
              uppercase={textAllCaps}
              disabled={props.positiveButtonDisabled}
              onPress={props.positiveButtonClicked}
              screenName={screenName}
              id={positiveButtonId}
              style={[styles.positive, props.positiveButtonStyle]}
              buttonTextStyle={[styles.positiveText, props.positiveButtonTextStyle]}
            />
          ) : null}
        </View>
      </View>
    </ModalPresentation>
  );
}
