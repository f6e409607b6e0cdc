/*
 * Draws the icons of both name tables in a grid, each above its name.
 */
import { View } from 'react-native';
import { AppIcon, FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Section } from './Section';

/**
 * The shorthand keys become the section titles, so each heading matches the name to import.
 */
const TABLES = { FONT_ICON, AppIcon };

export function Icons() {
  // Returns an array of sections, which is why each has a key. Long names are cut to one line, so
  // that the columns stay even.
  return Object.entries(TABLES).map(([title, icons]) => (
    <Section key={title} title={title}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {Object.entries(icons).map(([name, icon]) => (
          <View key={name} style={{ width: 84, alignItems: 'center', paddingVertical: 8, gap: 4 }}>
            <K3VIcon icon={icon} size={28} />
            <K3VText numberOfLines={1} style={{ fontSize: 9, maxWidth: 80 }}>
              {name}
            </K3VText>
          </View>
        ))}
      </View>
    </Section>
  ));
}
