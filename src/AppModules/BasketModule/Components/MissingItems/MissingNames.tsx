/*
 * Draws a centred message and below it a numbered list of dish names, all from its props. With no
 * names the list is left out altogether, and the message stands alone.
 */
import { View } from 'react-native';
import { VIEW_ID } from '#/AppModules/OrderManagementModule/OrderManagementViewIds';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

interface MissingNamesProps {
  readonly message: string;
  /**
   * Names should differ from one another, as each is the React key of its line and the end of its
   * view id. Their order is kept on the screen.
   */
  readonly names: readonly string[];
}

const useStyles = makeStyles((colors) => ({
  body: { marginTop: 10, marginBottom: 20, gap: 10 },
  message: { color: colors.black, ...typography('REGULAR', 14, 21), textAlign: 'center' },
  name: { color: colors.black, ...typography('REGULAR', 14, 21) },
}));

/** What is missing of an earlier order, with the dishes that are to be had only in greater number. */
export function MissingNames({ message, names }: MissingNamesProps) {
  const styles = useStyles();
  const screenName = 'basket';
  // Numbers start at 1, so ['Fries', 'Cola'] reads '1. Fries' and '2. Cola'.
  return (
    <View style={styles.body}>
      <K3VText screenName={screenName} id={VIEW_ID.REORDER_DESC_TXT} style={styles.message}>
        {message}
      </K3VText>
      {names.length > 0 && (
        <K3VView screenName={screenName} id={VIEW_ID.REORDER_MIN_QTY_MISSING_LIST}>
          {names.map((name, index) => (
            <K3VText
              key={name}
              screenName={screenName}
              id={`${VIEW_ID.REORDER_MIN_QTY_MISSING_LABEL}_${name}`}
              style={styles.name}
            >
              {`${index + 1}. ${name}`}
            </K3VText>
          ))}
        </K3VView>
      )}
    </View>
  );
}
