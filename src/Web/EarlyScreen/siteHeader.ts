import type { StringTable } from '../../K3VBaseModule/Localization/LocalizationModels.ts';
import { GLYPHS } from '../../K3VBaseModule/UI/CustomUI/Icons/Glyphs.ts';

/** A site's wide layout. */
export const WIDE = '@media (min-width: 728px) and (orientation: landscape)';

/**
 * What stands above each front page of a site. The wide one's menu comes with the app. The page below has
 * its scroll bar from the start, as it has with the app's footer.
 */
export const siteHeader = (texts: StringTable) => `
<style>
#early-screen header { height: 64px; flex: none; display: flex; z-index: 1;
  border-bottom: 1px solid #e0e0e0; background: #fff; color: #111; box-shadow: 0 1px 5px #00000014 }
#early-screen .logo { width: 157.5px; height: 45px; margin: 11px 0 0 10px; object-fit: contain }
#early-screen header button { margin: 16.5px 20px auto auto; padding: 0; font: 30px/30px remixicon }
#early-screen header ~ div { flex: 1; min-height: 0; display: flex; flex-direction: column; overflow-y: scroll }
.dark #early-screen header { background: #181818; border-color: #353535; color: #fff }
${WIDE} {
  #early-screen .logo { width: auto; height: 40px; margin: 11.5px 16px }
  #early-screen header button { display: none }
}
</style>
<header>
  <img class="logo" alt="" data-testid="AK_home_screen_logo" hidden>
  <button aria-label="${texts.LOG_IN}" data-testid="AK_home_screen_login_button">${GLYPHS.User}</button>
</header>`;
