/*
 * Draws an optional lead-in text followed by a pressable link. The link gets both a target, to,
 * and a handler, onPress, which is handed on as its action; callers must keep the two leading to
 * the same place.
 */
import { View } from 'react-native';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import type { LinkTarget } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useAuthStyle } from '../Styles/useAuthStyle';

/**
 * The id belongs to the button and textId to the text inside it. An empty text is left out
 * together with the space that would part it from the link.
 */
interface LinkLineProps {
  /** Before the link. */
  readonly text?: string;
  readonly link: string;
  readonly to: LinkTarget;
  readonly onPress: () => void;
  readonly screenName: string;
  readonly id: string;
  readonly textId?: string;
}

/** A line that leads to another way to sign in. */
export function LinkLine({ text, link, to, onPress, screenName, id, textId }: LinkLineProps) {
  const styles = useAuthStyle();
  return (
    <View style={styles.loginViewStyle}>
      {text ? <K3VText style={styles.alreadyTextStyle}>{text} </K3VText> : null}
      <K3VLinkButton
        to={to}
        action={onPress}
        screenName={screenName}
        id={id}
        hitSlop={slopAround(17)}
      >
        <K3VText screenName={screenName} id={textId} style={styles.loginTextLinkStyle}>
          {link}
        </K3VText>
      </K3VLinkButton>
    </View>
  );
}
