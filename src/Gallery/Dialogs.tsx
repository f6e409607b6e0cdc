/*
 * Offers a button for each dialog, sheet and modal screen of the kit. There are two kinds: those
 * in DIALOGS are components drawn in place and shown through a flag, while those in ROUTES are
 * screens reached through the navigation service. Dialogs holds the name of the open one and hands
 * each dialog its visibility and a way to close; the routes need no state here, but a mounted
 * navigator that knows them.
 */
import { type ReactNode, useState } from 'react';
import { dispatch, navigate } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { BottomSheet } from '#/K3VBaseModule/UI/CustomUI/BottomSheet/BottomSheet';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VBottomSheetModal } from '#/K3VBaseModule/UI/CustomUI/K3VBottomSheetModal/K3VBottomSheetModal';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { Modal } from '#/K3VBaseModule/UI/CustomUI/Modal/Modal';
import { RadioButton } from '#/K3VBaseModule/UI/CustomUI/RadioButton/RadioButton';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { YVModal } from '#/K3VBaseModule/UI/CustomUI/YVModal/YVModal';
import { showInformationAlert } from '#/K3VBaseModule/Utils/informationAlert';
import { Section } from './Section';

/**
 * The texts double as React keys, so they have to differ from each other.
 */
const SORTINGS = ['Newest first', 'Highest rating first', 'Lowest rating first'];

/**
 * What each example gets from Dialogs. The example owns no visibility of its own: it asks to be
 * closed, and the parent's state decides.
 */
interface Dialog {
  readonly isVisible: boolean;
  /**
   * Used for dismissing and for every button alike, so no choice in an example has a further
   * effect.
   */
  readonly close: () => void;
}

/**
 * The key is the button's label, the React key and the value compared with the open name, so it
 * must be unique. The functions are rendered as components; defined at module level, they keep
 * their identity between renders, and React doesn't remount them.
 */
const DIALOGS: Readonly<Record<string, (dialog: Dialog) => ReactNode>> = {
  'K3VModal, question': ({ isVisible, close }) => (
    <K3VModal
      isVisible={isVisible}
      requestClose={close}
      title="Empty your basket?"
      description="Your basket holds dishes of another takeaway. If you go on, they are removed."
      negativeButtonText="Keep"
      negativeButtonClicked={close}
      positiveButtonText="Empty"
      positiveButtonClicked={close}
    />
  ),
  'K3VModal, notice': ({ isVisible, close }) => (
    <K3VModal
      isVisible={isVisible}
      requestClose={close}
      dialogCancelable={false}
      description="The kitchen closes in ten minutes."
      positiveButtonText="OK"
      positiveButtonClicked={close}
    />
  ),
  // The input is uncontrolled: Save just closes, and the typed note is not read.
  YVModal: ({ isVisible, close }) => (
    <YVModal isVisible={isVisible} requestClose={close} title="Note for the kitchen">
      <K3VMUITextInput label="Your note" isOutlined />
      <Button style={{ marginTop: 16 }} onPress={close}>
        Save
      </Button>
    </YVModal>
  ),
  'YVModal, at the bottom': ({ isVisible, close }) => (
    <YVModal isVisible={isVisible} requestClose={close} title="Add a coupon" bottomPosition>
      <K3VMUITextInput label="Code" isOutlined />
      <Button style={{ marginTop: 16 }} onPress={close}>
        Use it
      </Button>
    </YVModal>
  ),
  'Modal, small': ({ isVisible, close }) => (
    <Modal visible={isVisible} requestClose={close} title="Group order" height={260} showClose>
      <Typography>Share the link, and everyone picks their own dishes.</Typography>
    </Modal>
  ),
  'Modal, medium': ({ isVisible, close }) => (
    <Modal
      visible={isVisible}
      requestClose={close}
      size="md"
      title="Allergens"
      showClose
      footer={<Button onPress={close}>Got it</Button>}
    >
      {Array.from({ length: 24 }, (_, at) => (
        <Typography key={at} spacing="md">
          Ask the takeaway about ingredient {at + 1}.
        </Typography>
      ))}
    </Modal>
  ),
  // The first entry is checked whatever is pressed, since a press only closes the sheet. The
  // checked mark follows the index, not a stored choice.
  BottomSheet: ({ isVisible, close }) => (
    <BottomSheet visible={isVisible} onRequestClose={close} title="Sort by">
      {SORTINGS.map((sorting, at) => (
        <RadioButton key={sorting} checked={at === 0} onPress={close}>
          <Typography>{sorting}</Typography>
        </RadioButton>
      ))}
    </BottomSheet>
  ),
  // Takes the same button and text props as the K3VModal question above, which makes the two
  // layouts easy to compare.
  K3VBottomSheetModal: ({ isVisible, close }) => (
    <K3VBottomSheetModal
      isVisible={isVisible}
      requestClose={close}
      title="Location is off"
      description="Switch it on, and we find the takeaways around you."
      negativeButtonText="Not now"
      negativeButtonClicked={close}
      positiveButtonText="Settings"
      positiveButtonClicked={close}
    />
  ),
};

/**
 * Functions and not elements, because these dialogs are screens of the navigator. They work only
 * while GalleryFrame has its container mounted and its modal routes registered.
 */
const ROUTES: Readonly<Record<string, () => void>> = {
  InformationModal: () =>
    dispatch(showInformationAlert('', 'This takeaway doesn’t take orders at the moment.')),
  // Accepting navigates to 'gallery', the name under which GalleryFrame registers the main screen.
  // Renaming it there breaks this button.
  ConfirmModal: () =>
    navigate(SCREEN_OPTIONS.CONFIRM_MODAL.route_name, { onAccept: () => navigate('gallery') }),
  // Borrows the menu search route, to which GalleryFrame assigns its ModalLayout example instead
  // of the app's screen.
  ModalLayout: () => navigate(SCREEN_OPTIONS.MENU_SEARCH_SCREEN.route_name),
};

/**
 * Keeps every entry of DIALOGS mounted and changes only isVisible, so a dialog sees the change
 * from hidden to shown and back instead of being created open.
 */
export function Dialogs() {
  // The name of the open dialog, or undefined for none. A single name means that at most one is
  // visible: with 'BottomSheet' stored, only that entry's comparison is true.
  const [open, setOpen] = useState<string>();
  return (
    <>
      <Section title="Dialogs and sheets">
        {Object.keys(DIALOGS).map((name) => (
          <Button key={name} size="md" variant="bordered" onPress={() => setOpen(name)}>
            {name}
          </Button>
        ))}
      </Section>
      <Section title="Modal screens">
        {Object.entries(ROUTES).map(([name, show]) => (
          <Button key={name} size="md" variant="bordered" onPress={show}>
            {name}
          </Button>
        ))}
      </Section>
      {Object.entries(DIALOGS).map(([name, Dialog]) => (
        <Dialog key={name} isVisible={name === open} close={() => setOpen(undefined)} />
      ))}
    </>
  );
}
