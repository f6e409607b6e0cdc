/*
 * Draws the takeaway's logo beside a sentence that names the amount to pay. The logo falls back to
 * a default image picked by the franchise name from the web configuration. The amount is the
 * currency sign followed by the rounded total, set in a heavier weight inside the sentence.
 */
import { View } from 'react-native';
import { getDefaultTALogoSmall } from '#/K3VBaseModule/Images/DefaultImages';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import {
  K3VFastImage,
  type K3VFastImageProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';

interface PaymentTitleHeaderProps {
  readonly screenName: string;
  readonly sourceUrl: K3VFastImageProps['source'];
  /**
   * When missing, the amount stands without a sign instead of showing 'undefined'.
   */
  readonly currency: LooseNumber | Missing;
  readonly total: LooseNumber | Missing;
}

/** Which takeaway wants how much. */
export function PaymentTitleHeader({
  screenName,
  sourceUrl,
  currency,
  total,
}: PaymentTitleHeaderProps) {
  const styles = useStyles();
  // Undefined while the configuration or its franchise is absent; the default image is then asked
  // for without a name.
  const appName = useAppSelector(({ appState }) => appState.initialConfigWeb?.franchise?.name);
  // The logo is hidden from screen readers because the sentence carries the message. The explicit
  // spaces around the amount are needed, as JSX drops the line breaks there and the words would
  // run together.
  return (
    <View style={styles.row}>
      <K3VFastImage
        screenName={screenName}
        id="takeaway_logo"
        accessible={false}
        source={sourceUrl}
        resizeMode="contain"
        style={styles.logo}
        defaultImage={getDefaultTALogoSmall(appName)}
        defaultImageStyle={styles.placeholder}
      />
      <K3VText screenName={screenName} id="payment_title" style={styles.text}>
        Thanks for ordering. Pay{' '}
        <K3VText style={styles.amount}>{`${currency ?? ''}${getRoundedAmount(total)} `}</K3VText>
        securely by using the below methods.
      </K3VText>
    </View>
  );
}

/**
 * The amount has the same size and line height as the text around it, 15 and 22, so the heavier
 * weight doesn't shift the lines.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  logo: {
    width: 84,
    height: 80,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor,
  },
  placeholder: { width: 90, height: 90 },
  text: { ...typography('REGULAR', 15, 22), flex: 1, maxWidth: '70%', color: colors.textMain },
  amount: typography('SEMI_BOLD', 15, 22),
}));
