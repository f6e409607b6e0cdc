import type { ReactNode } from 'react';
import type { RootState } from '#/App/rootReducer';
import { RenderSubLabel } from '#/AppModules/QuickCheckoutModule/Components/RenderSubLabel';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectGroupOrderConfig } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VFavouriteIcon } from '#/K3VBaseModule/UI/CustomUI/K3VFavouriteIcon/K3VFavouriteIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { YVModal } from '#/K3VBaseModule/UI/CustomUI/YVModal/YVModal';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { shouldShow } from '#/K3VBaseModule/Utils/Guards';
import {
  selectCanSchedule,
  selectHasGroupOrderHere,
} from '#/YumviaApp/TakeawayListModule/Components/OrderType/toggleSelectors';
import { useFavouriteTakeaway } from '../Hooks/useFavouriteTakeaway';
import { useAboutPress, useSchedulePress } from '../Hooks/useStorePresses';
import { SCREEN_NAME, VIEW_ID } from '../MenuViewIds';
import { useMoreOptionStyle } from '../Styles/MoreOptionStyle';
import { openGroupOrder } from '../Utils/openGroupOrder';

const screenName = SCREEN_NAME.MORE_OPTION_MODAL;

/** The sheet is gone by then: two overlays at once are more than phones take. */
const SHEET_LEAVES_MS = 500;

interface EntryProps {
  readonly id?: string;
  readonly webID?: string;
  readonly icon: ReactNode;
  readonly isLast?: boolean;
  readonly isPressed?: boolean;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

function Entry({ icon, isLast = false, isPressed, children, ...button }: EntryProps) {
  const styles = useMoreOptionStyle();
  const colors = useColors();
  return (
    <>
      <K3VTouchableOpacity
        {...button}
        screenName={screenName}
        aria-pressed={isPressed}
        style={styles.optionBtn}
      >
        {icon}
        {children}
      </K3VTouchableOpacity>
      {!isLast && <K3VDivider color={colors.greyDark} />}
    </>
  );
}

const EntryIcon = ({ id, icon }: { readonly id?: string; readonly icon: IconName }) => (
  <K3VIcon screenName={screenName} id={id} icon={icon} size={20} color={useColors().black} />
);

interface PartProps {
  readonly close: () => void;
}

function FavouriteEntry({ close }: PartProps) {
  const styles = useMoreOptionStyle();
  const texts = useTexts();
  const { isFavorite, press } = useFavouriteTakeaway();
  const heartId = isFavorite ? VIEW_ID.HEART_FILL_ICON : VIEW_ID.HEART_STOKE_ICON;
  return (
    <Entry
      id={VIEW_ID.FAVOURITE_BUTTON}
      icon={
        <K3VFavouriteIcon screenName={screenName} id={heartId} isFavorite={isFavorite} size={20} />
      }
      isPressed={isFavorite}
      onPress={() => press(close)}
    >
      <K3VText screenName={screenName} id={VIEW_ID.FAVOURITE_TEXT} style={styles.optionText}>
        {texts.FAVOURITE}
      </K3VText>
    </Entry>
  );
}

function AboutEntry({ close }: PartProps) {
  const styles = useMoreOptionStyle();
  const texts = useTexts();
  const showAbout = useAboutPress();
  return (
    <Entry
      id={VIEW_ID.ABOUT_BUTTON}
      icon={<EntryIcon id={VIEW_ID.ABOUT_ICON} icon={FONT_ICON.INFO_ICON_UNFILLED} />}
      onPress={() => {
        close();
        showAbout();
      }}
    >
      <K3VText screenName={screenName} id={VIEW_ID.ABOUT_TEXT} style={styles.optionText}>
        {texts.ABOUT_TEXT}
      </K3VText>
    </Entry>
  );
}

function ScheduleEntry({ close }: PartProps) {
  const styles = useMoreOptionStyle();
  const openSchedule = useSchedulePress();
  return (
    <Entry
      webID={VIEW_ID.SCHEDULE_BUTTON}
      icon={<EntryIcon icon={FONT_ICON.TIMER} />}
      onPress={() => {
        close();
        openSchedule();
      }}
    >
      <RenderSubLabel isFromMenuScreen numberOfLines={1} customTextStyle={styles.optionText} />
    </Entry>
  );
}

function GroupOrderEntry({ close }: PartProps) {
  const styles = useMoreOptionStyle();
  const texts = useTexts();
  const runsHere = useAppSelector(selectHasGroupOrderHere);
  return (
    <Entry
      icon={<EntryIcon icon={runsHere ? FONT_ICON.EDIT_UNFILL : FONT_ICON.ORDER_STATUS_CROWDED} />}
      isLast
      onPress={() => {
        close();
        setTimeout(openGroupOrder, SHEET_LEAVES_MS, SCREEN_NAME.MORE_OPTION_MODAL);
      }}
    >
      <K3VText numberOfLines={1} style={styles.optionText}>
        {runsHere ? texts.GO_EDIT_GROUP_ORDER : texts.GO_GROUP_ORDER}
      </K3VText>
    </Entry>
  );
}

const selectShowsAbout = ({ appConfiguratorState }: RootState) =>
  Boolean(shouldShow(appConfiguratorState.show_about_option));

const selectTakesGroups = (state: RootState) =>
  selectGroupOrderConfig(state) && !selectGroupParticipant(state);

/** What else can be done with the takeaway whose menu is open. */
export default function MoreOptionModal({ navigation }: ScreenProps) {
  const styles = useMoreOptionStyle();
  const texts = useTexts();
  const showsAbout = useAppSelector(selectShowsAbout);
  const canSchedule = useAppSelector(selectCanSchedule);
  const takesGroups = useAppSelector(selectTakesGroups);
  const close = () => void handleSafeGoBack(navigation);
  return (
    <YVModal
      isVisible
      bottomPosition
      showClose={false}
      aria-label={texts.MORE}
      screenName={screenName}
      requestClose={close}
    >
      <K3VView style={styles.modalContainer}>
        {isNonCustomerApp() && <FavouriteEntry close={close} />}
        {showsAbout && <AboutEntry close={close} />}
        {canSchedule && <ScheduleEntry close={close} />}
        {takesGroups && <GroupOrderEntry close={close} />}
      </K3VView>
    </YVModal>
  );
}
