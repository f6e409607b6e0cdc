/*
 * Shows the kit's buttons, switches and touchables with their variants side by side. The working
 * examples share a little local state, so that a press has a visible effect; the loading and
 * disabled ones get no press handler, or a fixed value. Sections group related components, and a
 * State names the variant inside one.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VFavouriteIcon } from '#/K3VBaseModule/UI/CustomUI/K3VFavouriteIcon/K3VFavouriteIcon';
import { K3VFlatButton } from '#/K3VBaseModule/UI/CustomUI/K3VFlatButton/K3VFlatButton';
import { K3VOutlineButton } from '#/K3VBaseModule/UI/CustomUI/K3VOutlineButton/K3VOutlineButton';
import { K3VSwitch } from '#/K3VBaseModule/UI/CustomUI/K3VSwitch/K3VSwitch';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableNativeFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableNativeFeedback/K3VTouchableNativeFeedback';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { RefButton } from '#/K3VBaseModule/UI/CustomUI/RefButton/RefButton';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Section, State } from './Section';

/**
 * Needs the theme above it for useColors, whose button text colour the RefButton example applies
 * itself, because its title is a custom row and not a string.
 */
export function Buttons() {
  const colors = useColors();
  // One flag drives two switches in opposite ways: Cutlery shows isOn and Napkins its negation, so
  // flipping either moves both. Napkins therefore stores !on. Straws is fixed to on and disabled.
  const [isOn, setIsOn] = useState(true);
  // Changes only the first heart, which sits in a touchable that reports it as pressed to
  // assistive technology. The second heart is fixed to false, to show the empty form beside it.
  const [isFavorite, setIsFavorite] = useState(true);
  // One total for every example that uses press. It is displayed only in the Touchables section,
  // so a press on a button further up shows there.
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  // The loading button is disabled but sets showAsDisabled to false, so that it can be compared
  // with the plainly disabled one below it.
  return (
    <>
      <Section title="K3VButton">
        <K3VButton title="Order now" onPress={press} />
        <State name="loading">
          <K3VButton title="Adding to basket" loading disabled showAsDisabled={false} />
        </State>
        <State name="disabled">
          <K3VButton title="Order now" disabled />
        </State>
        <State name="long title, capitals">
          <K3VButton title="Continue to secure payment" uppercase onPress={press} />
        </State>
      </Section>
      <Section title="K3VOutlineButton, K3VFlatButton">
        <K3VOutlineButton title="Change address" style={{ borderWidth: 1 }} onPress={press} />
        <K3VFlatButton title="Skip for now" onPress={press} />
      </Section>
      <Section title="RefButton">
        <RefButton
          onPress={press}
          title={
            <View style={{ flexDirection: 'row', gap: 24 }}>
              <K3VText style={{ color: colors.buttonTextColor }}>Add to basket</K3VText>
              <K3VText style={{ color: colors.buttonTextColor }}>£8.50</K3VText>
            </View>
          }
        />
      </Section>
      <Section title="K3VSwitch, K3VFavouriteIcon">
        <View style={{ flexDirection: 'row', gap: 24, alignItems: 'center' }}>
          <K3VSwitch aria-label="Cutlery" value={isOn} onValueChange={setIsOn} />
          <K3VSwitch aria-label="Napkins" value={!isOn} onValueChange={(on) => setIsOn(!on)} />
          <K3VSwitch aria-label="Straws" value disabled onValueChange={setIsOn} />
          <K3VTouchableOpacity
            aria-label="Favourite"
            aria-pressed={isFavorite}
            hitSlop={8}
            onPress={() => setIsFavorite(!isFavorite)}
          >
            <K3VFavouriteIcon isFavorite={isFavorite} size={28} />
          </K3VTouchableOpacity>
          <K3VFavouriteIcon isFavorite={false} size={28} />
        </View>
      </Section>
      <Section title="Touchables">
        <K3VTouchableOpacity onPress={press}>
          <K3VText style={{ paddingVertical: 12 }}>Dims while pressed ({presses})</K3VText>
        </K3VTouchableOpacity>
        <K3VTouchableNativeFeedback onPress={press}>
          <K3VText style={{ paddingVertical: 12 }}>Answers as the platform does</K3VText>
        </K3VTouchableNativeFeedback>
      </Section>
    </>
  );
}
