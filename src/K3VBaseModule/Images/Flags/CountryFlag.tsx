import { View } from 'react-native';
import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { Vector } from '#/platform/ui/vector';
import { FLAGS } from './flags';

interface CountryFlagProps {
  /** Two letters, as "GB". */
  readonly isoCode: string;
  /** Its height; it is half as wide again. */
  readonly size?: number;
}

/** Decoration: the country's name stands beside it. A country without a picture shows its letters. */
export function CountryFlag({ isoCode, size = 32 }: CountryFlagProps) {
  const styles = useStyles();
  const code = isoCode.toUpperCase();
  const svg = FLAGS[code];
  const width = size * 1.5;
  return (
    <View aria-hidden style={[styles.frame, { width, height: size, borderRadius: size / 6 }]}>
      {svg ? (
        <Vector svg={svg} width={width} height={size} />
      ) : (
        <K3VText style={[styles.letters, { fontSize: size / 2.2 }]}>{code}</K3VText>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.greyDark,
  },
  letters: { fontFamily: FONT_FAMILY.BOLD, color: colors.textGrey },
}));
