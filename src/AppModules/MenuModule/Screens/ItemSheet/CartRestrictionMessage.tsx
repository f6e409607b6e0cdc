/*
 * Compares the basket with the takeaway's limits on tagged goods and words a message for those
 * exceeded. The tag of a line is read from its item's nutrition JSON, quantities are summed by
 * tag, and each sum is held against the rules kept under that tag. `useCartRestrictions` gives the
 * outcome as data, and the message is made from that same data.
 */
import { Fragment, useMemo } from 'react';
import { View } from 'react-native';
import type { CartEntry } from '#/AppModules/BasketModule/BasketModels';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import type { ItemRule } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { selectStoreBasedItemRulseData } from '../../MenuSelectors';

type Rules = Readonly<Record<string, readonly ItemRule[] | undefined>>;

interface Restriction {
  readonly tag: string;
  readonly current: number;
  readonly limit: number;
}

/**
 * Text that can't be parsed is logged and leaves the line without a tag, so one bad item doesn't
 * stop the count of the others.
 */
function tagOf({ item }: CartEntry): string | undefined {
  if (typeof item?.nutrition !== 'string' || !item.nutrition) return undefined;
  try {
    const tag = valueAt(JSON.parse(item.nutrition), ['restriction_tag']);
    // Made a string, so that a numeric tag finds its sum and its rules under the same key.
    return tag ? String(tag) : undefined;
  } catch (failure) {
    console.warn('Error parsing nutrition data:', failure);
    return undefined;
  }
}

/** Counts by the lines' own quantities; an item that has none yet counts with its entry's. */
function exceededIn(cart: readonly CartEntry[], rules: Rules): Restriction[] {
  const totals = new Map<string, number>();
  for (const entry of cart) {
    const tag = tagOf(entry);
    const own = entry.item && 'quantity' in entry.item ? entry.item.quantity : entry.quantity;
    // Lines that share a tag add up: quantities of 2 and 3 make 5. Lines without one are passed
    // over.
    if (tag) totals.set(tag, (totals.get(tag) ?? 0) + safeIntValue(own));
  }
  return [...totals].flatMap(([tag, current]) =>
    safeArray(rules[tag]).flatMap(({ label, value }) => {
      // A value that doesn't start with a number becomes NaN; no sum is greater than that, so such
      // a rule limits nothing. With a limit of 5 a sum of 5 is still allowed, and 6 is reported
      // under the rule's label.
      const limit = Number.parseInt(String(value), 10);
      return current > limit ? { tag: String(label ?? ''), current, limit } : [];
    }),
  );
}

export function useCartRestrictions() {
  const cart = useAppSelector(selectCartItems);
  const rules = useAppSelector(selectStoreBasedItemRulseData);
  // Parses the items' JSON again only when the basket or the rules change. Without either there is
  // nothing to exceed.
  const exceededRestrictions = useMemo(
    () => (cart && rules ? exceededIn(cart, rules) : []),
    [cart, rules],
  );
  return { exceededRestrictions };
}

/** Says of which goods the basket holds more than the takeaway sells in one order. */
export function CartRestrictionMessage() {
  const styles = useStyles();
  const texts = useTexts();
  const { exceededRestrictions } = useCartRestrictions();
  if (exceededRestrictions.length === 0) return null;
  const last = exceededRestrictions.length - 1;
  // The first is tested before the last, since a single entry is both and takes no joint. Three
  // entries get nothing, a comma and the word for "and", in that order.
  const joint = (index: number) => {
    if (index === 0) return '';
    return index === last ? ` ${texts.AND} ` : ', ';
  };
  return (
    <View style={styles.box}>
      <K3VText style={styles.text}>
        {texts.TAGGED_ITEM_LIMITS_TEXT_START}
        {exceededRestrictions.map(({ tag, limit }, index) => (
          <Fragment key={tag}>
            {joint(index)}
            <K3VText style={styles.bold}>{`${limit} ${tag.toLowerCase()}`}</K3VText>
          </Fragment>
        ))}{' '}
        {texts.TAGGED_ITEM_LIMITS_TEXT_END}
      </K3VText>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: { marginVertical: 10, padding: 10, borderRadius: 5, backgroundColor: colors.redLight },
  text: { ...typography('REGULAR', 14), color: colors.black },
  bold: { ...typography('HEAVY', 14), fontWeight: 'bold' },
}));
