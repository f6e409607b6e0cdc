import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { animateNextLayout } from '#/platform/ui/layoutAnimation';
import { selectUpdateFailure } from '../../ProfileSelectors';

/** Why the last update isn't saved. */
export function FailedUpdate() {
  const styles = useStyles();
  const texts = useTexts();
  const reason = useAppSelector(selectUpdateFailure);
  const hasFailed = reason !== undefined;
  const [isShown, setIsShown] = useState(hasFailed);
  useEffect(() => {
    if (hasFailed === isShown) return;
    animateNextLayout();
    setIsShown(hasFailed);
  }, [hasFailed, isShown]);
  if (!isShown) return null;
  return (
    <View role="alert" style={styles.box}>
      <K3VText style={styles.text}>{reason || texts.PROFILE_UPDATE_FAILED}</K3VText>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    padding: 12,
    marginBottom: 16,
    borderRadius: 4,
    backgroundColor: colors.yumviaPrimaryColor,
  },
  text: {
    ...typography('MEDIUM', 14),
    color: legibleOn(colors.yumviaPrimaryColor, colors.defaultWhite),
    textAlign: 'center',
  },
}));
