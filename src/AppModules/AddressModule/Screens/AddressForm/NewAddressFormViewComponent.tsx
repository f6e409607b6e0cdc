/*
 * Puts together the screen on which an address is added or edited. useAddressForm supplies the
 * form and its change function, and the summary, building chooser and fields all work on that
 * shared state. The save button, the form's submit and the review popup lead to the same save
 * function. On opening, an edited address without a building type also has its position looked up.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleGoBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectRedirectScreen } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Grid } from '#/K3VBaseModule/UI/CustomUI/Grid/Grid';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/Platform';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { addressFormaterSelector } from '../../AddressConfigSelectors';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import { SCREEN_NAME, VIEW_ID } from '../../AddressViewConstants';
import { CollectionSwitch } from '../../Components/CollectionSwitch';
import { getAddressFromLatLong } from '../../PlaceActions';
import { getFormattedFullAddress } from '../../Utils/addressLines';
import { extractLocation } from '../../Utils/placeLocation';
import { type FormParams, fieldsOf, isEditing, isUnchanged } from './addressForm';
import { BuildingType } from './BuildingType';
import { DeleteButton } from './DeleteButton';
import { FormFields } from './FormFields';
import { keysOf } from './fields';
import { PlaceSummary } from './PlaceSummary';
import { ReviewPopup } from './ReviewPopup';
import { useAddressForm } from './useAddressForm';
import { useFormStyles } from './useFormStyles';
import { useInputs } from './useInputs';
import { useSave } from './useSave';

const SCREEN = SCREEN_NAME.ADD_ADDRESS;
/**
 * One shared object instead of a new default on each render, so hooks that compare params see no
 * change.
 */
const NO_PARAMS: FormParams = {};

/** An address from before building types were asked for. */
const editsOldAddress = (params: FormParams) => isEditing(params) && !params.data?.building_type;

/**
 * Only an old address with a usable position is looked up; otherwise position is falsy and nothing
 * is dispatched.
 */
function useLookupOfOldAddress(params: FormParams) {
  const dispatch = useAppDispatch();
  const lookUp = useEffectEvent(() => {
    const position = editsOldAddress(params) && extractLocation(params.data);
    if (!position) return;
    const { latitude, longitude } = position;
    dispatch(
      getAddressFromLatLong({
        latitude,
        longitude,
        screenName: SCREEN,
        updateCurrentLocation: true,
      }),
    );
  });
  // The empty list makes this a single lookup per mount. Later changes of params don't start
  // another.
  useEffect(() => lookUp(), []);
}

/**
 * Offers collection when the form was opened from checkout, with the QC view type or with a type
 * set. Otherwise the switch is still rendered, but with show false.
 */
function CollectInstead({ params }: { readonly params: FormParams }) {
  const styles = useFormStyles();
  const redirectRoute = useAppSelector(selectRedirectScreen);
  const { viewType, source, type } = params;
  // The order matters: a landscape device goes to the basket even if a redirect route is stored.
  // Elsewhere the stored route counts only if it is a known route name; failing that, the screen
  // goes back.
  function leave() {
    if (isLandscapeDevice) handleNavigation(SCREEN_OPTIONS.BASKET.route_name);
    else if (isRouteName(redirectRoute)) handleNavigation(redirectRoute);
    else handleGoBack();
  }
  return (
    <CollectionSwitch
      screenName={SCREEN}
      show={viewType === ADDRESS_FORM_TYPE.QC || source === ADDRESS_FORM_TYPE.CHECKOUT || !!type}
      containerStyle={styles.collection}
      onPress={leave}
    />
  );
}

/**
 * Keyed by route name, because both routes render this component and differ only in how their
 * modal is sized. A further route needs an entry here.
 */
const SIZE_OF = {
  add_address_form_modal: { webType: MODAL_TYPES.WEB_MODAL_VERTICAL_WIDE },
  address_modal: {
    webType: MODAL_TYPES.OTHERS,
    containerStyle: { width: '50%', height: '75%' },
  },
} as const;

/** Where every address is entered, completed or corrected before it is saved. */
export default function NewAddressFormViewComponent({
  navigation,
  route: { name, params = NO_PARAMS },
}: ScreenProps<'add_address_form_modal' | 'address_modal'>) {
  const styles = useFormStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const isInFront = useIsFocused();
  const templates = useAppSelector(addressFormaterSelector);
  const isSaving = useAppSelector((state) => state.addressState.addressFormLoader);
  // The field inputs are drawn from typed, while the address line, the idle check, the summary and
  // saving read form. Both are altered through the same change function.
  const { typed, form, change } = useAddressForm(params);
  // Worked out once and shared, so the summary shows the same line that save receives.
  const line = getFormattedFullAddress(form.values, templates);
  const inputs = useInputs(form, isInFront);
  const fieldWalk = useForm();
  // Needs the refuse function of fieldWalk, so useForm has to be called first.
  const save = useSave({ form, change, refuse: fieldWalk.refuse, line, navigation });
  useLookupOfOldAddress(params);

  const isEdit = isEditing(params);
  const title = isEdit ? texts.ADDRESS_FORM_EDIT_ADDRESS : texts.ADDRESS_FORM_ADD_ADDRESS;
  // A layout effect sets the header before the screen is painted, so no other title flashes up.
  useLayoutEffect(() => navigation.setOptions({ headerTitle: title }), [navigation, title]);

  // Without a list of fields the chooser is told to ask for a building type. It is drawn only if
  // the field map has more than one type, since a single type leaves no choice.
  const fields = fieldsOf(form);
  // Saving is blocked without fields, during a running save, and for an edit that changed nothing.
  // A new address isn't held back for being unchanged. The form's submit checks this too, because
  // it doesn't pass through the disabled button.
  const isIdle = !fields || (isEdit && isUnchanged(form)) || isSaving;
  // Used only without a payment action; with one, the button says that payment comes next, for new
  // and edited addresses alike.
  const saveText = isEdit ? texts.UPDATE : texts.SAVE;
  const footer = (
    <View style={styles.footer}>
      <DeleteButton params={params} />
      <Button
        screenName={SCREEN}
        id={VIEW_ID.SAVE_BUTTON}
        uppercase
        disabled={isIdle}
        aria-busy={isSaving}
        style={styles.fill}
        onPress={() => save()}
      >
        {params.paymentAction ? texts.CONTINUE_TO_PAYMENT : saveText}
      </Button>
    </View>
  );

  return (
    <>
      <ModalWrapper {...SIZE_OF[name]} aria-label={title}>
        <Card
          radius={isWide ? 'sm' : 'none'}
          style={styles.fill}
          title={isWide ? title : null}
          showClose={isWide}
          onRequestClose={handleGoBack}
          footer={footer}
          stickyViewEnabled
        >
          <KeyboardAwareScrollView
            style={styles.scroller}
            contentContainerStyle={styles.content}
            extraKeyboardSpace={100}
            bottomOffset={150}
            showsVerticalScrollIndicator={false}
          >
            <View style={styles.top}>
              <CollectInstead params={params} />
              <PlaceSummary form={form} change={change} line={line} />
            </View>
            <Grid gutter={8} containerPadding={16}>
              {Object.keys(form.given.fieldMap).length > 1 && (
                <BuildingType
                  fieldMap={form.given.fieldMap}
                  current={form.buildingType}
                  asks={!fields || editsOldAddress(params)}
                  isInFront={isInFront}
                  nextInput={isEdit ? undefined : fields?.flatMap(keysOf)[0]}
                  inputs={inputs}
                  change={change}
                />
              )}
              <Form form={fieldWalk} onSubmit={() => !isIdle && save()}>
                <FormFields form={typed} change={change} inputs={inputs} />
              </Form>
            </Grid>
          </KeyboardAwareScrollView>
        </Card>
      </ModalWrapper>
      <ReviewPopup save={save} />
    </>
  );
}
