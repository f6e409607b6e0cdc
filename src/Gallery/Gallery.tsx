/*
 * Puts the pages of the component gallery behind a row of tabs, with a switch for the dark theme.
 * Gallery wraps everything in the theme and size providers and hands GalleryPages to GalleryFrame,
 * which mounts it as a screen of a navigator. The page shown is local state that starts from the
 * browser's path, while the theme is drawn once on load and afterwards by the switch.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { K3VSwitch } from '#/K3VBaseModule/UI/CustomUI/K3VSwitch/K3VSwitch';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { drawTheme } from '#/K3VBaseModule/UI/Theme/Colors';
import { getColorScheme } from '#/K3VBaseModule/UI/Theme/DeviceTheme';
import { MUIThemeProvider } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { ResponsiveProvider } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import { browserPage } from '#/platform/page/browserPage';
import { Buttons } from './Buttons';
import { Colours } from './Colours';
import { Dialogs } from './Dialogs';
import { Forms } from './Forms';
import { GalleryFrame } from './GalleryFrame';
import { Icons } from './Icons';
import { Images } from './Images';
import { Layout } from './Layout';
import { Links } from './Links';
import { Lists } from './Lists';
import { Loading } from './Loading';
import { Pictures } from './Pictures';
import { Screens } from './Screens';
import { Texts } from './Texts';

/**
 * The single list of pages: its keys are the tab labels, their order and the path names. A new
 * page needs only an entry here.
 */
const PAGES: Readonly<Record<string, ComponentType>> = {
  texts: Texts,
  buttons: Buttons,
  links: Links,
  layout: Layout,
  screens: Screens,
  dialogs: Dialogs,
  images: Images,
  forms: Forms,
  lists: Lists,
  loading: Loading,
  pictures: Pictures,
  icons: Icons,
  colours: Colours,
};

/**
 * Built from the theme's colours, so the frame around the examples changes with the theme as they
 * do.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.backgroundGrey },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderBottomColor: colors.imageBorder,
  },
  tab: { paddingVertical: 14, paddingHorizontal: 8 },
  tabText: { fontSize: 15 },
  chosen: { ...typography('BOLD') },
  content: { padding: 16, gap: 16, width: '100%', maxWidth: 960, alignSelf: 'center' },
}));

// Runs when the module loads, before anything renders, so that the first frame already has the
// device's scheme.
drawTheme(getColorScheme() === 'dark');

/**
 * Has to be rendered below the providers, since its styles and colours come from the theme.
 */
function GalleryPages() {
  const styles = useStyles();
  // Read from the theme and not kept as state here, so the switch shows what drawTheme has
  // applied. The switch passes its new value straight on, true for dark.
  const isDark = useIsDark();
  // '/forms' gives 'forms', and '/' gives an empty name, which becomes 'texts'. The path is read
  // once, on mount; choosing a tab changes only the state and leaves the address as it was.
  const [page, setPage] = useState(() => browserPage.path().slice(1) || 'texts');
  // A path that names no page falls back to Texts. The state keeps the unknown name, so no tab is
  // marked as selected then.
  const Page = PAGES[page] ?? Texts;
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} role="tablist">
          {Object.keys(PAGES).map((name) => (
            <K3VTouchableOpacity
              key={name}
              role="tab"
              aria-selected={name === page}
              style={styles.tab}
              onPress={() => setPage(name)}
            >
              <K3VText style={[styles.tabText, name === page && styles.chosen]}>{name}</K3VText>
            </K3VTouchableOpacity>
          ))}
        </ScrollView>
        <K3VSwitch aria-label="Dark theme" value={isDark} onValueChange={drawTheme} />
      </View>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <Page />
      </ScrollView>
    </View>
  );
}

/** Every component of the kit in each of its states. */
export const Gallery = () => (
  <MUIThemeProvider>
    <ResponsiveProvider>
      <GalleryFrame screen={GalleryPages} />
    </ResponsiveProvider>
  </MUIThemeProvider>
);

export default Gallery;
