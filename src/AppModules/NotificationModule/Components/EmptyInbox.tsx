/*
 * Fills the shared empty view with the inbox's icon, message and a single button for ordering.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { SCREEN_NAME, VIEW_ID } from '../NotificationConstants';

/**
 * The caller decides where the press leads. The title is put in capitals here, so the text itself
 * can stay in normal case.
 */
export function EmptyInbox({ onOrder }: { readonly onOrder: () => void }) {
  const texts = useTexts();
  return (
    <EmptyView
      icon={FONT_ICON.NOTIFICATION}
      message={texts.NO_NOTIFICATION_TEXT}
      button={{
        title: texts.ORDER_NOW.toUpperCase(),
        onPress: onOrder,
        screenName: SCREEN_NAME.NOTIFICATION_LIST,
        id: VIEW_ID.ORDER_NOW_TOUCHABLE,
        titleId: VIEW_ID.order_now_text,
      }}
    />
  );
}
