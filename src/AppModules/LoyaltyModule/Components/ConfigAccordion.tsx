/*
 * Turns the scheme's figures into three sentences on earning, spending and the minimum to redeem,
 * and lists them inside an accordion. The amounts are formatted first and then filled into
 * translated texts.
 */
import type { LoyaltyAdditionalData } from '#/AppModules/ProfileModule/ProfileModels';
import { beforeColon } from '#/K3VBaseModule/Localization/beforeColon';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { currencyValue, plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { AccordionItem } from './AccordionItem';

interface ConfigAccordionProps {
  readonly additionalPointsData: LoyaltyAdditionalData['points'];
  readonly currency: string;
}

/** How points are earned and spent, by the scheme's own figures. */
export function ConfigAccordion({ additionalPointsData, currency }: ConfigAccordionProps) {
  const styles = useStyles();
  const texts = useTexts();
  // The hook stands first on purpose: behind `isWeb() &&` it would be skipped on other platforms.
  const isWideSite = useIsWide() && isWeb();
  // Without data each figure is undefined, and its sentence is filled with an empty or formatted
  // blank value.
  const { valuePerPoint, pointsPerValueToRedeem, redeemAt } = additionalPointsData ?? {};
  const fill = texts.formatString;
  // `as const` makes each entry a pair of title and value rather than a loose array. A
  // `valuePerPoint` of 0 is left blank, while 0 in the other two is passed on as a figure. The
  // titles also serve as React keys, so they must differ.
  const lines = [
    [
      texts.EARN_POINTS,
      fill(texts.POINT_GAIN, valuePerPoint ? currencyValue(valuePerPoint, '', 2) : '', currency),
    ],
    [
      texts.SPEND_POINTS,
      fill(texts.POINT_SPEND, plainFigure(pointsPerValueToRedeem ?? ''), currency),
    ],
    [texts.MINIMUM_TO_REDEEM, fill(texts.POINTS_REDEEM_AT, plainFigure(redeemAt ?? ''))],
  ] as const;
  return (
    <AccordionItem title={texts.REWARD_SYSTEM}>
      {lines.map(([title, value]) => (
        <K3VText key={title} style={[styles.line, isWideSite && styles.largeLine]}>
          <K3VText
            style={[styles.title, isWideSite && styles.largeTitle]}
          >{`${beforeColon(texts, title)} `}</K3VText>
          {value}
        </K3VText>
      ))}
    </AccordionItem>
  );
}

/**
 * The large variants hold typography alone and come second in the style arrays, so the colour of
 * the base style remains.
 */
const useStyles = makeStyles((colors) => ({
  line: { ...typography('REGULAR', 14, 20), color: colors.textMain },
  largeLine: typography('REGULAR', 16, 23),
  title: { ...typography('SEMI_BOLD', 14, 20), color: colors.textMain },
  largeTitle: typography('SEMI_BOLD', 16, 23),
}));
