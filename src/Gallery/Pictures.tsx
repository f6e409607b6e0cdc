/*
 * Shows the logo in three flavours and plays each bundled animation in a labelled tile of fixed
 * size. The animations are imported as JSON and gathered in one table, which `Pictures` turns into
 * tiles in the order written.
 */
import { View } from 'react-native';
import confetti from '#/K3VBaseModule/Images/Animations/confetti.json';
import cooking from '#/K3VBaseModule/Images/Animations/cooking.json';
import goalPost from '#/K3VBaseModule/Images/Animations/goalPostAnimation.json';
import location from '#/K3VBaseModule/Images/Animations/location.json';
import placed from '#/K3VBaseModule/Images/Animations/placed.json';
import processing from '#/K3VBaseModule/Images/Animations/processing.json';
import pullToRefresh from '#/K3VBaseModule/Images/Animations/pullToRefresh.json';
import rating1 from '#/K3VBaseModule/Images/Animations/rating1.json';
import rating2 from '#/K3VBaseModule/Images/Animations/rating2.json';
import rating3 from '#/K3VBaseModule/Images/Animations/rating3.json';
import rating4 from '#/K3VBaseModule/Images/Animations/rating4.json';
import rating5 from '#/K3VBaseModule/Images/Animations/rating5.json';
import readyCollection from '#/K3VBaseModule/Images/Animations/readyCollection.json';
import readyDelivery from '#/K3VBaseModule/Images/Animations/readyDelivery.json';
import success from '#/K3VBaseModule/Images/Animations/success.json';
import { Logo } from '#/K3VBaseModule/Images/Logo/Logo';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Animation } from '#/platform/ui/animation';
import { Section, State } from './Section';

/**
 * The shorthand makes each import name the key, and the key becomes both the caption and the React
 * key of its tile. An animation that is imported but not listed here isn't shown.
 */
const ANIMATIONS = {
  pullToRefresh,
  location,
  success,
  placed,
  cooking,
  readyDelivery,
  readyCollection,
  confetti,
  goalPost,
  processing,
  rating1,
  rating2,
  rating3,
  rating4,
  rating5,
};

/**
 * The tile background is chosen by comparing `source` with the imported `processing` object
 * itself. This works because the table holds the same reference; a copied object would not match.
 * That one tile gets the primary colour and the others get no background.
 */
export function Pictures() {
  const { primaryColor } = useColors();
  return (
    <>
      <Section title="Logo">
        <Logo flavour="YUMVIA" name="Yumvia" size={56} />
        <Logo flavour="FRANCHISE" name="Munchara" size={40} />
        <Logo flavour="CUSTOMER" name="Tavola" size={40} />
      </Section>
      <Section title="Animation">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
          {Object.entries(ANIMATIONS).map(([name, source]) => (
            <State key={name} name={name}>
              <Animation
                source={source}
                style={{
                  width: 92,
                  height: 92,
                  backgroundColor: source === processing ? primaryColor : undefined,
                }}
              />
            </State>
          ))}
        </View>
      </Section>
    </>
  );
}
