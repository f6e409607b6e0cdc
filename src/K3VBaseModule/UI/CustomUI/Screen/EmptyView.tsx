import { View } from 'react-native';
import { brandText, brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import type { IconName } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

interface NextStep {
  readonly title: string;
  readonly onPress: () => void;
  readonly screenName?: string;
  readonly id?: string;
  readonly titleId?: string;
}

interface EmptyViewProps {
  readonly icon: IconName;
  readonly title?: string;
  readonly message?: string;
  readonly button?: NextStep;
  /** "alert" has a screen reader say the texts at once, "status" when it has said the rest. */
  readonly role?: 'alert' | 'status';
  readonly screenName?: string;
  readonly titleId?: string;
  readonly messageId?: string;
}

function NextStepButton({ title, titleId, ...press }: NextStep) {
  const styles = useStyles();
  return (
    <K3VTouchableOpacity {...press} activeOpacity={0.8} style={styles.button}>
      <K3VText screenName={press.screenName} id={titleId} style={styles.buttonTitle}>
        {title}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/** Stands where there is nothing to show, in the middle of the room it is given. */
export function EmptyView({
  icon,
  title,
  message,
  button,
  role,
  screenName,
  titleId,
  messageId,
}: EmptyViewProps) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <View style={styles.view}>
      <View style={styles.badge}>
        <K3VIcon name={icon} size={40} color={brandText(colors)} />
      </View>
      <View role={role} style={styles.texts}>
        {title ? (
          <K3VText
            role="heading"
            aria-level={2}
            screenName={screenName}
            id={titleId}
            style={styles.title}
          >
            {title}
          </K3VText>
        ) : null}
        {message ? (
          <K3VText screenName={screenName} id={messageId} style={styles.message}>
            {message}
          </K3VText>
        ) : null}
      </View>
      {button && <NextStepButton {...button} />}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  view: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24 },
  badge: {
    ...circle(96),
    backgroundColor: brandTint(colors),
  },
  texts: { maxWidth: 420, gap: 8 },
  title: { ...typography('BOLD', 20), textAlign: 'center' },
  message: { ...typography('REGULAR', 16, 24), textAlign: 'center', color: colors.textGrey },
  button: {
    minWidth: 180,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 28,
    borderRadius: 24,
    backgroundColor: colors.primaryColor,
  },
  buttonTitle: { ...typography('BOLD', 16), color: colors.buttonTextColor },
}));
