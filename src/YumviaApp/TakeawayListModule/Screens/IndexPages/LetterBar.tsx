/*
 * Draws the letters A to Z as a row of links that scrolls sideways and reports the one pressed. It
 * neither scrolls the page nor knows where a section lies; TownIndex does that in onPress. Letters
 * that begin no town are greyed but can still be pressed, so the handler must cope with a letter
 * it has no section for.
 */
import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { useIndexStyles } from './indexStyles';

const alphabets = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

interface LetterBarProps {
  /** The letters with which a town begins. */
  readonly known: readonly string[];
  readonly onPress: (letter: string) => void;
}

/**
 * The memo helps only while known and onPress keep their identity, which TownIndex sees to with
 * useMemo and useCallback.
 */
export const LetterBar = memo(function LetterBar({ known, onPress }: LetterBarProps) {
  const { styles } = useIndexStyles();
  const colors = useColors();
  return (
    <View role="navigation" style={styles.letterBar}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={{ flexGrow: 0 }}
        contentContainerStyle={styles.letters}
      >
        {alphabets.map((letter) => (
          <K3VLinkButton
            key={letter}
            to={`#${letter}`}
            action={() => onPress(letter)}
            style={styles.letter}
          >
            <K3VText
              style={[
                styles.letterText,
                { color: known.includes(letter) ? brandText(colors) : colors.textGrey },
              ]}
            >
              {letter}
            </K3VText>
          </K3VLinkButton>
        ))}
      </ScrollView>
    </View>
  );
});
