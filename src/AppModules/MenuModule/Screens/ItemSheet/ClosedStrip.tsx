import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  selectIsStoreAccessible,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../MenuViewIds';
import { SHEET } from './sheetItem';

/** Says that the takeaway takes no order, in its own words where it has any. */
export function ClosedStrip() {
  const styles = useStyles();
  const texts = useTexts();
  const isAccessible = useAppSelector(selectIsStoreAccessible);
  const { online_closed_message, online_msg } = useAppSelector(selectStoreConfigResponse) ?? {};
  const ownText = isNonEmptyString(online_closed_message) && isNonEmptyString(online_msg);
  const closedText = ownText ? online_msg : texts.SORRY_WE_ARE_CURRENTLY_CLOSED;
  return (
    <View {...setTestId(SHEET, VIEW_ID.CLOSED_VIEW)} role="status" style={styles.strip}>
      <K3VText screenName={SHEET} id={VIEW_ID.CLOSED_TEXT} style={styles.text}>
        {isAccessible ? closedText : texts.STORE_DELIST_MESSAGE}
      </K3VText>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  strip: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.mildRed,
  },
  text: { ...typography('BOLD', 12), color: colors.defaultBlack, textAlign: 'center' },
}));
