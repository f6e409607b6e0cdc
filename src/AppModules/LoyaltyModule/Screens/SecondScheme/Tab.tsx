/*
 * Draws a row of tabs and reports presses, without holding the selection itself. The parent passes
 * the active tab in and changes it in answer to onTabPress, so a press shows only once the new
 * value comes back down.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import type { LoyaltyTab } from '../../LoyaltyConstants';

export interface TabProps {
  /**
   * Each option serves as the React key, the key of its label in the texts and, in lower case, the
   * id of its button. A new option therefore needs a text of the same name.
   */
  readonly options: readonly LoyaltyTab[];
  readonly onTabPress: (option: LoyaltyTab) => void;
  readonly activeTab: LoyaltyTab;
  readonly screenName: string;
}

export function Tab({ options, onTabPress, activeTab, screenName }: TabProps) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View role="tablist" style={styles.bar}>
      {options.map((option) => {
        const isActive = option === activeTab;
        return (
          <K3VTouchableOpacity
            key={option}
            screenName={screenName}
            id={option.toLowerCase()}
            role="tab"
            aria-selected={isActive}
            style={styles.tab}
            onPress={() => onTabPress(option)}
          >
            <K3VText screenName={screenName} style={isActive ? styles.active : styles.label}>
              {texts[option]}
            </K3VText>
            <View style={[styles.line, isActive && styles.shownLine]} />
          </K3VTouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The line keeps its height of 4 under an inactive tab too and merely has no colour there, so
 * labels don't jump when the selection moves.
 */
const useStyles = makeStyles((colors) => ({
  bar: { flexDirection: 'row', gap: 24 },
  tab: { minHeight: SMALLEST_TARGET, alignItems: 'center', justifyContent: 'center', gap: 6 },
  label: { ...typography('MEDIUM', 16), color: colors.textMain },
  active: { ...typography('BOLD', 16), color: colors.textMain },
  line: { width: '90%', height: 4, borderRadius: 2 },
  shownLine: { backgroundColor: colors.primaryColor },
}));
