/*
 * Draws a round icon link for each social network that the config names, the footer knows and a
 * proper web address leads to. The config's entries are filtered and joined with the picture data
 * first, then drawn in the order they had.
 */
import { View } from 'react-native';
import { openLinkInNewTab } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { NavLink } from '#/K3VBaseModule/UI/CustomUI/NavLink/NavLink';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWebAddress } from '#/K3VBaseModule/Utils/isWebAddress';
import { Vector } from '#/platform/ui/vector';
import { SOCIAL_LINKS, socialIcon } from './footerPictures';

/**
 * Looked up by the style name that comes with each network, so a new style there needs an entry
 * here.
 */
const SIZES = {
  fbSocialIcon: { width: 10, height: 15 },
  tiktokSocialIcon: { width: 14, height: 15 },
  socialIcon: { width: 15, height: 15 },
};

/** The pages of the site's social networks that it names, in its own order. */
const pagesIn = (socialMedia: ServerRecord) =>
  Object.entries(socialMedia).flatMap(([name, address]) => {
    // An unknown name gives undefined and is dropped, as is a value that is no string or no web
    // address. Of a script address, a proper one and an empty string, only the second gets an
    // icon.
    const network = SOCIAL_LINKS[name];
    return network && typeof address === 'string' && isWebAddress(address)
      ? [{ ...network, address }]
      : [];
  });

/**
 * The icon is drawn in the theme's main text colour. A network's key serves as React key, id and
 * spoken label, so it must be unique among the links.
 */
export default function SocialLinks({ socialMedia }: { readonly socialMedia: ServerRecord }) {
  const styles = useStyles();
  const { textMain } = useColors();
  return (
    <View style={styles.row}>
      {pagesIn(socialMedia).map(({ key, image, style, address }) => (
        <NavLink
          key={key}
          screenName="footer"
          id={key}
          to={address}
          action={() => openLinkInNewTab(address)}
          aria-label={key}
          style={styles.link}
        >
          <Vector svg={socialIcon(image, textMain)} {...SIZES[style]} />
        </NavLink>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', gap: 8 },
  link: { ...circle(40), borderWidth: 1, borderColor: colors.borderColor },
}));
