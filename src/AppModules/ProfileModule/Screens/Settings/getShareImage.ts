import message from '#/K3VBaseModule/Images/common/message.png';
import share from '#/K3VBaseModule/Images/common/share.png';
import whatsapp from '#/K3VBaseModule/Images/common/whatsapp.png';
import { VIEW_ID } from '../../ProfileViewIds';

const IMAGES = new Map<string, typeof message>([
  [VIEW_ID.SHARE_MESSAGE_IMAGE, message],
  [VIEW_ID.SHARE_WHATSAPP_IMAGE, whatsapp],
  [VIEW_ID.SHARE_OPTION_IMAGE, share],
]);

/** The sign of a way to share an invitation, by the test id of its picture. */
export const getShareImage = (id: string) => IMAGES.get(id);
