/*
 * Draws a wide, rounded button with an icon and a title, as a link when it is given an address and
 * as a touchable otherwise. Both variants receive one and the same set of props, so look, id and
 * press handler can't drift apart.
 */
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { NavLink } from '#/K3VBaseModule/UI/CustomUI/NavLink/NavLink';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

interface FrontButtonProps {
  readonly screenName: string;
  readonly title: string;
  readonly icon: IconName;
  /** With the address of the page that it opens, it is a link. */
  readonly href?: string;
  readonly onPress: () => void;
}

/** The one way on from a front page. */
export function FrontButton({ title, icon, href, ...press }: FrontButtonProps) {
  const styles = useStyles();
  const { buttonTextColor } = useColors();
  // The rest in press hands screenName and onPress on to whichever component is drawn; screenName
  // is also read from it for the title. The id is fixed, so two of these on one page would share
  // it.
  const button = {
    ...press,
    id: 'front_page_button',
    activeOpacity: 0.8,
    style: styles.button,
    children: (
      <>
        <K3VIcon icon={icon} size={22} color={buttonTextColor} />
        <K3VText screenName={press.screenName} id="front_page_button_title" style={styles.title}>
          {title}
        </K3VText>
      </>
    ),
  };
  // An empty address counts as none and gives the touchable, not a link that leads nowhere. The
  // link keeps onPress as well.
  return href ? <NavLink to={href} {...button} /> : <K3VTouchableOpacity {...button} />;
}

const useStyles = makeStyles((colors) => ({
  button: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 36,
    borderRadius: 28,
    backgroundColor: colors.primaryColor,
  },
  title: { ...typography('BOLD', 18), color: colors.buttonTextColor },
}));
