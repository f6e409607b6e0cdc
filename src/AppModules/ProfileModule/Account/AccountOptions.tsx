/*
 * Draws one card of the account menu from a list of option slots. `AccountOptions` keeps the slots
 * that `isAvailable` accepts under the country's feature gates, and `OptionRow` turns each into a
 * link for gift cards or a pressable row for the rest, with the same `RowContent` inside. The card
 * holds no state of its own: whether it is folded comes in as `isHide`, and presses go back
 * through `onPress`. The rows for gift cards and partner accounts are the exceptions, as they act
 * on a press themselves.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useGiftCardShop } from '#/AppModules/GiftCardModule/useGiftCardShop';
import { CountryFlag } from '#/K3VBaseModule/Images/Flags/CountryFlag';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Glyph } from '#/K3VBaseModule/UI/CustomUI/Icons/Glyph';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { selectUserID } from '../ProfileSelectors';
import { type AccountOption, isAvailable, type OptionSlots, OTHERS } from './optionLists';

export type OnPressOption = (option: AccountOption) => void;

interface AccountOptionsProps {
  /**
   * A slot may be empty, and its position counts when availability is decided, so a caller has to
   * keep the places as they are.
   */
  readonly data: OptionSlots;
  /** The card shows only its toggle. */
  readonly isHide?: boolean;
  readonly onPress: OnPressOption;
  readonly onLayout?: (event: LayoutChangeEvent) => void;
  /**
   * Not enough by itself: the row for partner accounts also needs a user id.
   */
  readonly showIntegrations?: boolean;
}

const SCREEN = SCREEN_OPTIONS.ACCOUNT.route_name;

function RowContent({
  option,
}: {
  /**
   * Only the fields that are drawn, so the row for partner accounts can pass a small literal that
   * isn't a full `AccountOption`.
   */
  readonly option: Pick<AccountOption, 'key' | 'name' | 'icon_name' | 'isSelected'>;
}) {
  const styles = useStyles();
  const colors = useColors();
  // In the row of the country picker `icon_name` holds a country code for the flag. In other rows
  // it is the name of a glyph.
  const { key, name, icon_name, isSelected } = option;
  const color = isSelected ? brandText(colors) : colors.textMain;
  return (
    <>
      <View style={styles.icon}>
        {key === SCREEN_OPTIONS.COUNTRY_PICKER.route_name ? (
          <CountryFlag isoCode={icon_name} size={FLAG_SIZE} />
        ) : (
          <Glyph name={icon_name} size={30} color={color} />
        )}
      </View>
      <K3VText style={[styles.name, { color }, isSelected && styles.selected]}>{name}</K3VText>
    </>
  );
}

/**
 * A component of its own, so that `useGiftCardShop` runs only where this row is drawn. Hooks can't
 * be called behind the condition in `OptionRow`, and above it the hook would run for every row.
 */
function GiftCardRow({ children }: { readonly children: ReactNode }) {
  const styles = useStyles();
  const { url, hasPage, open } = useGiftCardShop();
  return (
    <K3VLinkButton
      id="gift_card"
      to={url}
      action={() => open({ enableMfeOnGiftCard: hasPage })}
      style={styles.row}
    >
      {children}
    </K3VLinkButton>
  );
}

function OptionRow({
  option,
  isHide,
  onPress,
}: {
  readonly option: AccountOption;
  readonly isHide: boolean;
  readonly onPress: OnPressOption;
}) {
  const styles = useStyles();
  const { textMain } = useColors();
  const content = <RowContent option={option} />;
  // This row never calls `onPress`, so a parent isn't told when gift cards are pressed.
  if (option.key === SCREEN_OPTIONS.GIFT_CARDS.route_name)
    return <GiftCardRow>{content}</GiftCardRow>;
  // Only the toggle is announced as expanded or collapsed; for other rows the attribute stays
  // undefined and is left out. A folded card (`isHide` true) gives `aria-expanded` false and the
  // arrow that points down.
  const isToggle = option.key === OTHERS.MORE;
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id={option.viewId}
      aria-expanded={isToggle ? !isHide : undefined}
      aria-current={option.isSelected ? 'page' : undefined}
      style={styles.row}
      onPress={() => onPress(option)}
    >
      {content}
      {isToggle && (
        <Glyph
          name={isHide ? FONT_ICON.ARROW_DOWN : FONT_ICON.ARROW_UP}
          size={20}
          color={textMain}
        />
      )}
    </K3VTouchableOpacity>
  );
}

/** A card of the account menu, with one row for each thing that this user may open. */
export function AccountOptions({
  data,
  isHide = false,
  onPress,
  onLayout,
  showIntegrations = false,
}: AccountOptionsProps) {
  const styles = useStyles();
  const { PARTNER_ACCOUNTS } = useTexts();
  const gates = useAppSelector(selectCountryBaseFeatureGateResponse);
  // Made a real boolean because it stands before `&&` in the markup: an empty string or 0 would be
  // rendered itself there, and React Native throws on text outside a text component.
  const hasUser = Boolean(useAppSelector(selectUserID));
  // Positions are those in `data`. Dropping empty slots before this step would shift them and
  // change which options are shown.
  const shown = data.filter((option, position) => isAvailable(option, position, isHide, gates));
  return (
    <View style={styles.card} onLayout={onLayout}>
      {shown.map(
        (option) =>
          option && (
            <OptionRow key={option.key} option={option} isHide={isHide} onPress={onPress} />
          ),
      )}
      {showIntegrations && hasUser && (
        <K3VTouchableOpacity
          style={styles.row}
          onPress={() => handleNavigation(SCREEN_OPTIONS.INTEGRATIONS.route_name)}
        >
          <RowContent
            option={{
              key: 'integrations',
              name: PARTNER_ACCOUNTS,
              icon_name: FONT_ICON.COLLECTION,
            }}
          />
        </K3VTouchableOpacity>
      )}
    </View>
  );
}

/**
 * May stand below the component that reads it, since it is read only while rendering, when the
 * whole module has been evaluated. The same holds for `useStyles`.
 */
const FLAG_SIZE = 20;

/**
 * The icon column is as wide as a glyph, 30, and centres the smaller flag of 20, so the names of
 * all rows begin at the same edge.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    marginBottom: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  icon: { width: 30, alignItems: 'center' },
  name: { flex: 1, ...typography('REGULAR', 15) },
  selected: typography('BOLD'),
}));
