/*
 * Lists the four steps for using rewards as plain paragraphs under one title. On a wide screen the
 * points' figures are drawn above them; a phone leaves them out here, since its banner already
 * shows them.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { RenderCommonContentView } from '../../Components/RenderCommonContentView';
import { StatsDashboard } from '../../Components/StatsDashboard';
import type { TabContentProps } from './Dashboard';

/** How points are used. */
export function Rewards({ points, isLandscapeDevice, screenName }: TabContentProps) {
  const styles = useStyles();
  const texts = useTexts();
  // The array's order is the reading order. Each text is also its own React key, so two equal
  // translations would clash. Note that REWARD_TW0 ends in a zero, not in a letter.
  const steps = [texts.REWARD_ONE, texts.REWARD_TW0, texts.REWARD_THREE, texts.REWARD_FOUR];
  return (
    <K3VView screenName={screenName}>
      {isLandscapeDevice && <StatsDashboard points={points} screenName={screenName} />}
      <RenderCommonContentView
        title={texts.HOW_TO_USE_REWARDS}
        isLandscapeDevice={isLandscapeDevice}
      >
        {steps.map((step) => (
          <K3VText key={step} screenName={screenName} style={styles.step}>
            {step}
          </K3VText>
        ))}
      </RenderCommonContentView>
    </K3VView>
  );
}

const useStyles = makeStyles((colors) => ({
  step: { ...typography('REGULAR', 15, 22), color: colors.textGrey, marginBottom: 12 },
}));
