/*
 * Supplies the two frames the gallery pages are built from: a bordered box with a heading, and a
 * smaller captioned group to put inside it. Both take their styles from one shared hook.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * `fontSize` comes after the spread so that it overrides any size `typography` returns.
 */
const useStyles = makeStyles((colors) => ({
  section: {
    backgroundColor: colors.white,
    borderColor: colors.imageBorder,
    borderWidth: 1,
    borderRadius: 12,
    padding: 16,
    gap: 16,
  },
  title: { ...typography('BOLD'), fontSize: 18 },
  state: { gap: 6 },
  name: { fontSize: 12, color: colors.textGrey },
}));

/** One component. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  // The title is announced as a level 2 heading, so sample headings inside should start at level
  // 3.
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <K3VText role="heading" aria-level={2} style={styles.title}>
        {title}
      </K3VText>
      {children}
    </View>
  );
}

/** The component in one of its states. */
export function State({ name, children }: { name: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.state}>
      <K3VText style={styles.name}>{name}</K3VText>
      {children}
    </View>
  );
}
