/*
 * Provides the frame and the lines for the details of a transaction: a titled card takes whatever
 * it is given, and a row sets a label, a colon and a value side by side. The two don't depend on
 * each other, so a card can also hold a skeleton, an error or plain text.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** A block of the details, under its title. */
export function DetailsCard({ children }: { readonly children: ReactNode }) {
  const styles = useStyles();
  const texts = useTexts();
  // The title is fixed, so two cards on one page both carry it.
  return (
    <View style={styles.card}>
      <K3VText role="heading" aria-level={2} style={styles.title}>
        {texts.ORDER_DETAILS.toUpperCase()}
      </K3VText>
      {children}
    </View>
  );
}

interface DetailsRowProps {
  readonly label: string;
  readonly value?: Text;
  /** In place of a value that isn't known yet. */
  readonly children?: ReactNode;
}

/**
 * Children win over the value unless they are null or undefined. A caller who has nothing to put
 * in its place must pass undefined: false would count as content and leave the row without a
 * value.
 */
export function DetailsRow({ label, value, children }: DetailsRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <K3VText style={styles.label}>{firstLetterCapital(label)}</K3VText>
      <K3VText style={styles.colon}>:</K3VText>
      {children ?? (
        // A site has room for a name; on a phone a long one goes on below.
        <K3VText numberOfLines={isWeb() ? 1 : undefined} style={styles.value}>
          {value}
        </K3VText>
      )}
    </View>
  );
}

/**
 * Labels take 38% of the row but at most 180, so the colons line up: a row of 300 gives 114, and
 * from about 474 on the limit holds.
 */
const useStyles = makeStyles((colors) => ({
  card: { gap: 12, padding: 18, borderRadius: 12, backgroundColor: colors.white },
  title: { ...typography('BOLD', 14), color: colors.textGrey },
  row: { flexDirection: 'row' },
  label: { ...typography('REGULAR', 15), width: '38%', maxWidth: 180, color: colors.textGrey },
  colon: { ...typography('REGULAR', 15), width: 16, color: colors.textGrey },
  value: { ...typography('BOLD', 15), flex: 1, color: colors.textMain },
}));
