/*
 * Renders a marked string as one text with nested texts for its styled runs. `readRuns` cuts the
 * string, and each run's names pick styles here, where the mark opened last wins on a shared
 * property such as colour.
 */
import { StyleSheet, Text } from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { type K3VTextProps, useTextProps } from '../K3VText/useTextProps';
import { readRuns } from './readRuns';

interface K3VStyledTextProps extends Omit<K3VTextProps, 'children'> {
  /** A text whose runs may be marked: "Ready in <bold>20</bold> minutes". */
  readonly children?: string | readonly string[] | null;
}

/**
 * The keys have to match the names `readRuns` knows.
 */
const useTextColorStyle = makeStyles((colors) => ({
  black: { color: colors.black },
  blue: { color: colors.blue },
  bold: { ...typography('BOLD') },
}));

/** A text whose marked runs take one of three styles. */
export function K3VStyledText({ children, ...props }: K3VStyledTextProps) {
  const styles = useTextColorStyle();
  // Pieces are joined first, so a mark may open in one and close in another; null gives an empty
  // text.
  const text = typeof children === 'string' ? children : (children ?? []).join('');
  return (
    <Text {...useTextProps(props)}>
      {readRuns(text).map(({ text: run, names }, index) =>
        names.length === 0 ? (
          run
        ) : (
          <Text key={index} style={StyleSheet.flatten(names.map((name) => styles[name]))}>
            {run}
          </Text>
        ),
      )}
    </Text>
  );
}
