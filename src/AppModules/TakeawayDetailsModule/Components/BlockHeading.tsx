import { type StyleProp, type TextStyle, View } from 'react-native';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

interface BlockHeadingProps {
  readonly icon: IconName;
  readonly title: string;
  readonly screenName: string;
  readonly id: string;
  readonly iconId?: string;
  readonly level?: 1 | 2;
  readonly titleStyle?: StyleProp<TextStyle>;
}

/** Stands above a block of the takeaway's page. */
export function BlockHeading({
  icon,
  title,
  screenName,
  id,
  iconId,
  level = 2,
  titleStyle,
}: BlockHeadingProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <K3VIcon {...(iconId && { screenName, id: iconId })} icon={icon} size={18} />
      <K3VText
        screenName={screenName}
        id={id}
        role="heading"
        aria-level={level}
        style={[styles.title, titleStyle]}
      >
        {title}
      </K3VText>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  title: { ...typography('BOLD', 14), flexShrink: 1, textTransform: 'uppercase' },
}));
