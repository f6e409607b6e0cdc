import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatName } from '#/AppModules/AuthModule/Utils/nameRules';
import { GROUP_ORDERING_ID } from '#/AppModules/MenuModule/MenuViewIds';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectShowGroupOrderGuestOption } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import {
  firstCharacterUpperCased,
  generateUniqueId,
  seoFriendlyUrl,
} from '#/K3VBaseModule/Utils/Formatting';
import { isValidElement, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { setParticipantJoin } from '../../BasketGroupActions';
import { handleBackCheckout } from '../Basket/leaveBasket';
import { useGroupOrderingStyle } from './groupOrderingStyle';
import { HeaderView } from './HeaderView';
import { LossByGroup } from './InfoBox';
import { type JoinAs, ParticipantJoinOptions } from './ParticipantJoinOptions';
import { StoreRow } from './StoreRow';

const screenName = SCREEN_OPTIONS.GROUP_ORDERING.route_name;

/** The menu that the link opens has arrived by then. */
const SHOWN_AFTER_MS = 300;
/** A second press would close the menu below too. */
const PRESS_PAUSE_MS = 1000;

/** Where somebody who has got a group's link joins it. */
export function ParticipantView({ navigation, route }: ScreenProps<'group_ordering_modal'>) {
  const { groupId, groupData } = route.params ?? {};
  const styles = useGroupOrderingStyle();
  const texts = useTexts();
  const colors = useColors();
  const store = useAppStore();
  const isWide = useIsWide();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const hasOneButton = useAppSelector(
    (state) => selectHasUserLoggedIn(state) || !selectShowGroupOrderGuestOption(state),
  );
  const [isShown, setIsShown] = useState(false);
  const [name, setName] = useState('');
  const [error, setError] = useState<string | boolean>(false);
  const form = useForm();
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), SHOWN_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  usePageLock(true);

  function signIn() {
    const { town, slug_name } = selectStoreConfigResponse(store.getState()) ?? {};
    const redirect = {
      groupId,
      isFromGroupOrderRedirect: true,
      town: seoFriendlyUrl(town, false, true),
      slug_name: seoFriendlyUrl(slug_name),
    };
    store.dispatch(redirectRouteAction('menu_screen', redirect));
    // A guest joins by his name alone: the form there would lead him to an order of his own.
    handleNavigation('social_login_modal', { hideGuest: true });
  }
  const leave = useLeadingPress((as: JoinAs) => {
    handleSafeGoBack(navigation);
    if (as === 'signing in') return signIn();
    const guest = {
      participantName: firstCharacterUpperCased(name.trim()),
      participantID: String(generateUniqueId()),
    };
    store.dispatch(setParticipantJoin({ groupId: String(groupId), ...(as === 'guest' && guest) }));
  }, PRESS_PAUSE_MS);

  function join(as: JoinAs) {
    if (!isValidElement(groupId)) return;
    if (as === 'guest' && name.trim() === '') {
      setError(texts.ENETER_YOUR_NAME_ERROR);
      form.refuse();
    } else {
      leave(as);
    }
  }
  function type(text: string) {
    const formatted = formatName(text);
    setName(formatted);
    // The service takes this word for no name at all.
    setError(formatted === 'null');
  }

  if (!isShown) return null;
  return (
    <ModalWrapper
      webType={MODAL_TYPES.AUTO}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      aria-label={texts.GO_GROUP_ORDER}
    >
      <KeyboardAwareScrollView
        style={[{ flexGrow: 0 }, !isWide && sheetSurface(colors)]}
        contentContainerStyle={hasOneButton && { minHeight: height * 0.6 }}
        keyboardShouldPersistTaps="handled"
      >
        <HeaderView
          isParticipant
          handleCloseModal={() =>
            isWide ? handleBackCheckout({ store }) : void handleSafeGoBack(navigation)
          }
        />
        <K3VView
          screenName={screenName}
          id={GROUP_ORDERING_ID.PARTICIPANT_CONTTENT_WRAPPER}
          style={[styles.participant, { paddingBottom: 16 + bottom }]}
        >
          <K3VView screenName={screenName} id={GROUP_ORDERING_ID.PARTICIPANT_DETAILS_WRAPPER}>
            <View style={styles.nameRow}>
              <K3VText
                screenName={screenName}
                id={GROUP_ORDERING_ID.PARTICIPANT_GROUP_NAME}
                role="heading"
                aria-level={2}
                style={styles.groupName}
              >
                {safeStringValue(groupData?.group_name)}
              </K3VText>
            </View>
            <K3VDivider />
            <StoreRow />
            <LossByGroup />
          </K3VView>
          <View style={styles.joinOptions}>
            <Form form={form} onSubmit={() => join('guest')}>
              <ParticipantJoinOptions
                participantName={name}
                participantNameError={error}
                onChangePartcipantName={type}
                onClickContinue={join}
              />
            </Form>
          </View>
        </K3VView>
      </KeyboardAwareScrollView>
    </ModalWrapper>
  );
}
