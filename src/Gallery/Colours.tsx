/*
 * Draws a labelled swatch for each entry of the current theme's colours.
 */
import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Section } from './Section';

export function Colours() {
  // The entries are listed as they come, so a colour added to the theme appears without a change
  // here. The border keeps a swatch visible where its colour equals the background.
  const colors = useColors();
  return (
    <Section title="useColors()">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {Object.entries(colors).map(([name, color]) => (
          <View key={name} style={{ width: 100, gap: 4 }}>
            <View
              style={{
                height: 40,
                borderRadius: 6,
                borderWidth: 1,
                borderColor: colors.borderColor,
                backgroundColor: color,
              }}
            />
            <K3VText style={{ fontSize: 10 }}>{name}</K3VText>
          </View>
        ))}
      </View>
    </Section>
  );
}
