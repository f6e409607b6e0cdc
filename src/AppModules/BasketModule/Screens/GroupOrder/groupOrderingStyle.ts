/*
 * Builds the styles of the group order pages from the theme's colours: banner, name and takeaway
 * rows, the link with its share buttons, the pressed buttons, questions and joining. Entries share
 * one row layout and one button size, declared ahead of them. Some entries hold only what differs,
 * such as closeOfParticipant with its offset or whatsApp with its background, and take effect when
 * listed after the fuller style they adjust.
 */
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * Size passed to circle for the share buttons. whatsAppBeside brings its own 60 by 60 and a radius
 * of 30, half its side, so it stays round without this value.
 */
const ROUND = 56;

export const useGroupOrderingStyle = makeStyles((colors) => {
  // Spread first in an entry, so that later keys win: shareButtons raises the gap from 12 to 20
  // this way. The const assertion keeps 'row' and 'center' as literal types, which the style types
  // demand.
  const row = { flexDirection: 'row', alignItems: 'center', columnGap: 12 } as const;
  // Where a colour goes through legibleOn, its first argument repeats the background of the box
  // around it: greyDark for copy inside linkBox, yellowLight for infoIcon inside info. Change such
  // a background in both places. The minWidth of 0 lets a long link or name shrink inside its row
  // on the web, where a flex item otherwise won't get narrower than its content.
  return {
    // The banner
    header: { alignItems: 'center', paddingTop: 12 },
    banner: { width: 175, height: 122 },
    close: {
      ...circle(36),
      position: 'absolute',
      top: 12,
      right: 12,
      backgroundColor: colors.grey,
    },
    closeOfParticipant: { right: 16 },

    // Name and takeaway
    nameRow: { ...row, minHeight: 52 },
    groupName: { ...typography('BOLD', 18, 24), flex: 1, color: colors.textMain },
    nameInput: {
      ...typography('REGULAR', 16),
      flex: 1,
      minWidth: 0,
      minHeight: 44,
      // Tells of the focus, which the field always has
      borderBottomWidth: 2,
      borderBottomColor: colors.textMain,
    },
    storeRow: { ...row, minHeight: 52 },
    storeName: { ...typography('REGULAR', 16, 22), flex: 1, color: colors.textMain },

    // The link
    share: { rowGap: 12 },
    title: { ...typography('SEMI_BOLD', 15, 20), color: colors.textMain },
    linkRow: row,
    linkBox: {
      ...row,
      flex: 1,
      minWidth: 0,
      minHeight: 52,
      paddingHorizontal: 12,
      borderRadius: 8,
      backgroundColor: colors.greyDark,
    },
    link: { ...typography('REGULAR', 14, 20), flex: 1, minWidth: 0, color: colors.textMain },
    copy: { ...typography('BOLD', 14, 20), color: legibleOn(colors.greyDark, brandText(colors)) },
    shareButtons: { ...row, columnGap: 20 },
    shareButton: {
      ...circle(ROUND),
      backgroundColor: colors.greyDark,
    },
    whatsApp: { backgroundColor: colors.whatsappGreen },
    whatsAppBeside: { width: 60, height: 60, borderRadius: 30 },

    // What is pressed
    buttons: { flexDirection: 'row', columnGap: 12 },
    // The longer text gets more room, or it would wrap beside the shorter.
    button: { flexGrow: 1, flexShrink: 1, height: 50, borderRadius: 12 },
    outlined: { borderWidth: 2, borderColor: brandText(colors) },
    outlinedText: { ...typography('SEMI_BOLD', 14), color: brandText(colors) },
    buttonText: { ...typography('SEMI_BOLD', 14), color: colors.buttonTextColor },
    processing: {
      ...row,
      justifyContent: 'center',
      height: 52,
      borderRadius: 12,
      backgroundColor: colors.primaryColor,
    },
    processingText: { ...typography('SEMI_BOLD', 14), color: colors.buttonTextColor },
    animation: { width: 36, height: 36 },

    // Questions
    question: { flexGrow: 1, justifyContent: 'space-between', rowGap: 12 },
    info: {
      ...row,
      padding: 12,
      borderWidth: 1,
      borderColor: colors.orange,
      borderRadius: 8,
      backgroundColor: colors.yellowLight,
    },
    infoText: { ...typography('REGULAR', 14, 20), flex: 1, color: colors.textMain },
    infoIcon: { color: legibleOn(colors.yellowLight, colors.orange) },

    // Joining
    participant: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16 },
    joinOptions: { flexGrow: 1, justifyContent: 'flex-end', rowGap: 16, paddingTop: 16 },
    guestTitle: { ...typography('SEMI_BOLD', 14, 20), color: colors.textMain },
    faded: { opacity: 0.5 },
  };
});
