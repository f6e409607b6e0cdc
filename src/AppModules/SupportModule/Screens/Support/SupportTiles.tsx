/*
 * Lays out the tiles of support, each wired to `useSupportPresses`. The web gets a single row with
 * the help centre and the live chat, other platforms get up to three rows that end with Order now.
 * Which tiles appear depends on two settings in the store and on the flavour of the app. Help
 * centre, live chat and the upright divider are prepared first, since both layouts use them.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectHelpOption } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { Vector } from '#/platform/ui/vector';
import { ticketPicture } from '../../Images/ticketPicture';
import { MODULE, VIEW_ID } from '../../SupportConstants';
import { SupportTile } from './SupportTile';
import { useSupportPresses } from './useSupportPresses';

/** The ways to reach support, as far as this app has them. */
export function SupportTiles() {
  const styles = useStyles();
  const texts = useTexts();
  const color = brandText(useColors());
  const press = useSupportPresses();
  // Decides on the help centre everywhere and, outside the web, on the live chat as well.
  const hasHelp = useAppSelector(selectHelpOption);
  // Counts on the web only; the other layout never looks at it.
  const hasWebChat = useAppSelector((state) => state.appConfiguratorState.show_live_chat_option);
  // Brings both My tickets and Contact us, and only outside the web.
  const hasTickets = isYumviaApp();

  // The same element is placed in several rows, and each place gets a divider of its own.
  const column = <K3VDivider style={styles.column} />;
  const helpCentre = hasHelp && (
    <SupportTile
      label={texts.HELP_CENTER}
      labelId={VIEW_ID.HELP_CENTER_TEXT}
      onPress={() => press.open(MODULE.HELP_CENTER)}
    >
      <K3VIcon icon={FONT_ICON.HELP_FILL} size={60} color={color} />
    </SupportTile>
  );
  // Built without a condition, because the two layouts show it by different ones: `hasWebChat` on
  // the web, `hasHelp` elsewhere.
  const liveChat = (
    <SupportTile
      label={texts.LIVE_CHAT}
      labelId={VIEW_ID.LIVE_CHAT_TEXT}
      onPress={() => press.open(MODULE.LIVE_CHAT)}
    >
      <K3VIcon icon={FONT_ICON.CHAT_FIll} size={55} color={color} />
    </SupportTile>
  );

  // The divider stands here even if a tile is missing. With the live chat alone it begins at -1,
  // because of the margin of `tiles`, and is 1 wide, so it lies wholly outside the panel and isn't
  // seen.
  if (isWeb())
    return (
      <View style={styles.panel}>
        <View style={[styles.tiles, styles.row]}>
          {helpCentre}
          {column}
          {hasWebChat && liveChat}
        </View>
      </View>
    );
  // With tickets but no help the rows are My tickets, then Contact us, then Order now. With help
  // but no tickets they are the help centre, then the live chat, then Order now. A divider left at
  // the edge of a row by a missing neighbour is cut off by the panel. With neither, Order now is
  // the only tile.
  return (
    <View style={styles.panel}>
      <View style={styles.tiles}>
        <View style={styles.row}>
          {helpCentre}
          {hasHelp && column}
          {hasTickets && (
            <SupportTile
              label={texts.MY_TICKETS}
              labelId={VIEW_ID.MY_TICKETS_TEXT}
              onPress={() => press.open(MODULE.MY_TICKETS)}
            >
              <Vector svg={ticketPicture(color)} width={50} height={50} />
            </SupportTile>
          )}
        </View>
        {(hasTickets || hasHelp) && <K3VDivider />}
        <View style={styles.row}>
          {hasTickets && (
            <SupportTile
              label={texts.CONTACT_US}
              labelId={VIEW_ID.CONTACT_US_TEXT}
              onPress={() => press.open(MODULE.CONTACT_US)}
            >
              <K3VIcon icon={FONT_ICON.EMAIL_FILL} size={65} color={color} />
            </SupportTile>
          )}
          {column}
          {hasHelp && liveChat}
        </View>
        <K3VDivider />
        <View style={styles.row}>
          <SupportTile
            label={texts.ORDER_NOW}
            labelId={VIEW_ID.ORDER_NOW_TEXT}
            id={VIEW_ID.ORDER_NOW_VIEW}
            onPress={press.orderNow}
          >
            <K3VIcon icon={FONT_ICON.ORDER_FILL} size={60} color={color} />
          </SupportTile>
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  panel: { borderRadius: 12, overflow: 'hidden', backgroundColor: colors.white },
  // The panel cuts off a line that has a tile on one side only.
  tiles: { margin: -1 },
  row: { flexDirection: 'row' },
  column: { width: 1, height: 'auto' },
}));
