import type { ReactNode } from 'react';
import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { useAuthStyle } from '../Styles/useAuthStyle';

interface AuthPageProps {
  /** Stands on the card of wide layouts; others have it in their header, or need none. */
  readonly title?: string;
  readonly titleScreenName?: string;
  readonly titleId?: string;
  /** Leaves the room above a form that has nothing over it. */
  readonly startsLower?: boolean;
  /** Between the field that has the focus and the keyboard. */
  readonly bottomOffset?: number;
  readonly children?: ReactNode;
}

/** The frame of the sign-in screens: a form, on a card in wide layouts. */
export function AuthPage({
  title,
  titleScreenName,
  titleId,
  startsLower = false,
  bottomOffset = 200,
  children,
}: AuthPageProps) {
  const styles = useAuthStyle();
  const isWide = useIsWide();
  return (
    <KeyboardAwareScrollView
      bottomOffset={bottomOffset}
      showsVerticalScrollIndicator={false}
      style={styles.container}
      contentContainerStyle={[
        styles.mainContainer,
        { flex: undefined, flexGrow: 1 },
        startsLower && !isWide && styles.scrollContentContainer,
      ]}
    >
      <View style={[styles.webBox, styles.emailInputContainerPadding]}>
        {isWide && title ? (
          <K3VText
            screenName={titleScreenName}
            id={titleId}
            role="heading"
            aria-level={1}
            style={styles.cardTitle}
          >
            {title}
          </K3VText>
        ) : null}
        {children}
      </View>
    </KeyboardAwareScrollView>
  );
}
