import { SCREEN_NAME, VIEW_ID } from '#/AppModules/SupportModule/SupportConstants';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { roleKeys } from '#/platform/ui/roleKeys';
import { useOrderHelpViewStyle } from '../../Styles/OrderHelpViewStyle';
import { dialTakeaway } from '../../Utils/dialTakeaway';

const NO_BREAK = '\u00a0';

/** A number inside a sentence; a press dials it. */
export function PhoneLink({ phone }: { readonly phone: string }) {
  const { commonLinkTextStyle } = useOrderHelpViewStyle();
  return (
    <K3VText
      screenName={SCREEN_NAME.ORDER_STATUS_SCREEN}
      id={VIEW_ID.STORE_NUMBER}
      role="link"
      {...roleKeys('link')}
      style={commonLinkTextStyle}
      onPress={() => dialTakeaway(phone)}
    >
      {phone.replaceAll(' ', NO_BREAK)}
    </K3VText>
  );
}
