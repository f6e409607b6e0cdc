import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** What an offer gives, or what it still takes to get it. */
export function OfferBanner({ text }: { readonly text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.bogoContainer}>
      <K3VText style={styles.bogoText}>{text}</K3VText>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  // Pale in both themes.
  bogoContainer: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#E0F8F7',
  },
  bogoText: { ...typography('BOLD', 13), color: '#00736B', textAlign: 'center' },
}));
