/*
 * Takes a description from the user, files it as a ticket and goes back once that has worked. The
 * hook owns the text, the error flag and the sending, while the screen only draws them. Header
 * action, form and the button of wide screens are all given the same `submit`, so the check for an
 * empty text and the guard against a second sending hold for each of them. A failure leaves the
 * text in place, ready for another press.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useHeaderAction } from '#/AppModules/AuthModule/Components/useHeaderAction';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { forceErrorMessage, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { useGrowingBox } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/useGrowingBox';
import { Screen } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isAndroid, isIOS } from '#/K3VBaseModule/Utils/Platform';
import { plainKeyboard } from '#/K3VBaseModule/Utils/plainKeyboard';
import { VIEW_ID } from '../SupportConstants';
import { submitNewTicket } from '../Utils/tickets';

/**
 * Characters that the box lets in, through its `maxLength`.
 */
const LONGEST = 160;
const LOWEST = isIOS() ? 60 : isAndroid() ? 40 : 0;

/** Files a ticket once at a time; the text stays until the help desk has it. */
function useTicket(navigation: ScreenProps['navigation']) {
  const texts = useTexts();
  // The store itself, not a selector: the profile is read at the moment of sending, and a change
  // to it draws nothing anew.
  const store = useAppStore();
  // Null until the first typing. `submit` refuses null and the empty string alike, and the box is
  // shown an empty string for both.
  const [description, setDescription] = useState<string | null>(null);
  const [isMissing, setIsMissing] = useState(false);
  const [isSending, setIsSending] = useState(false);
  // A ref changes at once, while `isSending` is seen only after the next render. Two presses
  // before that render would both find `isSending` false and file the ticket twice; the second
  // finds this one true.
  const isUnderWay = useRef(false);
  const form = useForm();

  async function send(text: string) {
    isUnderWay.current = true;
    setIsSending(true);
    const profile = selectUserResponse(store.getState());
    // A rejection goes to `reportUnexpected`, whose result then stands in for `isFiled`. The steps
    // below so run after a failed call too, and the guard doesn't stay shut.
    const isFiled = await submitNewTicket(profile, text).catch(reportUnexpected);
    // Released before the result is looked at, so that the user can press again after a failure.
    // The description isn't cleared on either path.
    isUnderWay.current = false;
    setIsSending(false);
    if (!isFiled) {
      forceErrorMessage(texts.WENT_WRONG, { isRed: true });
      return;
    }
    showInfoMessage(texts.SUBMIT_TICKET_SUCCESS_MSG);
    // The user may have left while the ticket was on its way. Going back then would close
    // whichever screen has taken this one's place.
    if (navigation.isFocused()) handleGoBack();
  }
  return {
    form,
    description: description ?? '',
    isMissing,
    isSending,
    write(text: string) {
      // Emptying the box brings up the error at once, without a press, and the next character
      // typed takes it away.
      setDescription(text);
      setIsMissing(text === '');
    },
    submit() {
      if (!description) {
        setIsMissing(true);
        form.refuse();
      } else if (!isUnderWay.current) {
        // The text is fixed at the press: what is typed while the ticket is under way isn't part
        // of it. A press during that time falls through both branches and does nothing.
        void send(description);
      }
    },
  };
}

/** Writes to the help desk. */
export default function MyTicketsScreen({ navigation }: ScreenProps<'my_tickets_screen'>) {
  const texts = useTexts();
  const styles = useStyles();
  const isWide = useIsWide();
  const ticket = useTicket(navigation);
  const box = useGrowingBox(LOWEST);
  const screenName = texts.SUBMIT_TICKET;
  // An empty description only changes the style of the label. The press still reaches `submit`,
  // which answers with the error under the box.
  useHeaderAction(navigation, {
    label: texts.SUBMIT,
    onPress: ticket.submit,
    isLoading: ticket.isSending,
    labelStyle: ticket.description === '' ? styles.idle : undefined,
    screenName,
    id: VIEW_ID.SUBMIT_BUTTON,
    labelId: VIEW_ID.SUBMIT_TEXT,
  });

  return (
    <Screen heading={screenName}>
      <View style={styles.form}>
        <Form form={ticket.form} onSubmit={ticket.submit}>
          <K3VMUITextInput
            screenName={screenName}
            id={VIEW_ID.DESCRIPTION}
            label={texts.DESCRIPTION}
            required
            isOutlined
            autoFocus
            multiline
            scrollEnabled
            maxLength={LONGEST}
            keyboardType={plainKeyboard()}
            autoCapitalize="sentences"
            autoCorrect
            returnKeyType="default"
            blurOnSubmit
            value={ticket.description}
            onChangeText={ticket.write}
            error={ticket.isMissing}
            errorText={texts.EMPTY_DESCRIPTION_ERROR}
            {...box}
          />
        </Form>
        {/* The header of wide screens has no place for it. */}
        {isWide && (
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.SUBMIT_BUTTON}
            title={texts.SUBMIT}
            loading={ticket.isSending}
            onPress={ticket.submit}
          />
        )}
      </View>
    </Screen>
  );
}

const useStyles = makeStyles((colors) => ({
  form: { gap: 20, padding: 16, borderRadius: 12, backgroundColor: colors.white },
  idle: { ...typography('REGULAR', 14), color: colors.textGrey },
}));
