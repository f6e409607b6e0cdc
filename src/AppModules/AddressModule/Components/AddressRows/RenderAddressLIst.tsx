import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FlatList, StyleSheet } from 'react-native';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { checkDeliveryAddressAvailability } from '../../AddressActions';
import { addressFormaterSelector } from '../../AddressConfigSelectors';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import type { AddressRecord } from '../../AddressModels';
import { selectSavedAddress } from '../../AddressSelectors';
import {
  LIST_ADDRESS_VIEW_HEIGHT_MOBILE,
  LIST_ADDRESS_VIEW_HEIGHT_WEB,
} from '../../AddressViewConstants';
import { getFormattedFullAddress } from '../../Utils/addressLines';
import { getSelectedAddressIndex } from '../../Utils/findAddress';
import { SavedAddressComponent } from './SavedAddressComponent';

interface AddressListProps {
  readonly selectedAddress: AddressRecord | Missing;
  readonly setSelectedAddress: (address: AddressRecord) => void;
  readonly listStyle?: StyleProp<ViewStyle>;
  readonly isFromBasket?: boolean;
  readonly isDoNavigation?: boolean;
  /** From the checkout, a choice leads back there. */
  readonly viewType?: string | Missing;
}

const SCREEN = SCREEN_OPTIONS.ADDRESS_SELECTION_SCREEN.route_name;
const SCROLL_DELAY = 500;

/** The saved addresses; choosing one asks whether the takeaway delivers there. */
export function RenderAddressLIst({
  selectedAddress,
  setSelectedAddress,
  listStyle,
  isFromBasket = false,
  isDoNavigation = true,
  viewType,
}: AddressListProps) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const isWide = useIsWide();
  const addresses = useAppSelector(selectSavedAddress)?.data;
  const templates = useAppSelector(addressFormaterSelector);
  const rowHeight = isWide ? LIST_ADDRESS_VIEW_HEIGHT_WEB : LIST_ADDRESS_VIEW_HEIGHT_MOBILE;

  const list = useRef<FlatList<AddressRecord>>(null);
  const hasScrolled = useRef(false);
  const chosenId = selectedAddress?.id;
  const position = typeof chosenId === 'number' ? getSelectedAddressIndex(chosenId, addresses) : 0;
  useEffect(() => {
    if (isFromBasket || position === 0 || hasScrolled.current) return;
    const timer = setTimeout(() => {
      hasScrolled.current = true;
      list.current?.scrollToOffset({
        offset: position * rowHeight,
        animated: !prefersReducedMotion(),
      });
    }, SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [isFromBasket, position, rowHeight]);

  function choose(address: AddressRecord) {
    setSelectedAddress(address);
    dispatch(
      checkDeliveryAddressAvailability(address, false, isFromBasket, isWide, isDoNavigation),
    );
    if (viewType === ADDRESS_FORM_TYPE.QC)
      dispatch(redirectRouteAction(SCREEN_OPTIONS.CHECKOUT.route_name));
  }

  return (
    <FlatList
      ref={list}
      role="radiogroup"
      aria-label={texts.SAVED_ADDRESS}
      style={listStyle}
      contentContainerStyle={styles.content}
      data={addresses}
      extraData={chosenId}
      keyExtractor={({ id }) => String(id)}
      initialNumToRender={50}
      showsVerticalScrollIndicator={false}
      renderItem={({ item, index }) => (
        <SavedAddressComponent
          item={item}
          index={index}
          screenName={SCREEN}
          address={getFormattedFullAddress(item, templates)}
          height={rowHeight}
          selectedAddressId={chosenId}
          onPress={choose}
          isFromBasket={isFromBasket}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 40 } });
