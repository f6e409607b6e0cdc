/*
 * Offers the two answers, to keep the accounts apart or to merge them, and hands each press to the
 * parent. While the store says that a merge is under way, both are disabled, so neither can be
 * pressed during it.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { SCREEN_NAME, VIEW_ID } from '../../ProfileViewIds';
import { useMergeStyles } from './useMergeStyles';

const SCREEN = SCREEN_NAME.MERGE_ACCOUNT;

interface MergeButtonsProps {
  readonly onMerge: () => void;
  readonly onKeepApart: () => void;
}

export function MergeButtons({ onMerge, onKeepApart }: MergeButtonsProps) {
  const texts = useTexts();
  const colors = useColors();
  const styles = useMergeStyles();
  // Read from the store and not kept from the press, so the buttons come back when the state says
  // that the merge is over, however it ended.
  const isMerging = useAppSelector(({ profileState }) => profileState.mergeAccountInitated);
  // The green is fitted to defaultWhite, which is also the colour of mergeText in the styles;
  // change the two together, or the title may become hard to read.
  return (
    <View style={styles.buttons}>
      <K3VButton
        mode="outlined"
        screenName={SCREEN}
        id={VIEW_ID.NO_DISASSOCIATE_BUTTON_ID}
        title={texts.NO_DISASSOCIATE}
        disabled={isMerging}
        onPress={onKeepApart}
        style={[styles.button, styles.keepApart]}
        buttonTextStyle={styles.keepApartText}
      />
      <K3VButton
        screenName={SCREEN}
        id={VIEW_ID.YES_MERGE_BUTTON_ID}
        title={isMerging ? texts.PROCESSING : texts.YES_MERGE}
        color={legibleOn(colors.defaultWhite, colors.successGreen)}
        loading={isMerging}
        disabled={isMerging}
        showAsDisabled={false}
        onPress={onMerge}
        style={styles.button}
        buttonTextStyle={styles.mergeText}
      />
    </View>
  );
}
