import { GLYPHS } from '../../K3VBaseModule/UI/CustomUI/Icons/Glyphs.ts';
import { frontButton } from './frontButton.ts';
import { siteHeader, WIDE } from './siteHeader.ts';
import type { EarlyPage } from './withEarlyScreen.ts';

/** The front page of a takeaway's own site: its name, and the way to its menu. */
export const takeawayScreen = ({ name, color, textColor, texts }: EarlyPage) => `
${siteHeader(texts)}
<style>
#early-screen { --ground: #fff; background: var(--ground); color: #111 }
.dark #early-screen { --ground: #181818; color: #fff }
#early-screen .banner { flex: none; height: 240px; background: ${color} }
#early-screen main { display: grid; grid-template-columns: 104px 1fr; gap: 24px 16px; padding: 0 20px }
#early-screen .mark { height: 104px; margin-top: -44px; border-radius: 24px; background: #eee;
  box-shadow: 0 0 0 4px var(--ground), 0 8px 24px #0000004d }
.dark #early-screen .mark { background: #353535 }
#early-screen h1 { align-self: end; padding-top: 16px; letter-spacing: -.5px; font: 32px/38px Lato-Black }
#early-screen main button { grid-column: 1 / 3 }
${frontButton({ color, textColor })}
${WIDE} {
  :root #early-screen header { background: ${color} }
  #early-screen .banner { height: 340px }
  #early-screen main { grid-template-columns: 168px 1fr auto; gap: 32px; width: 100%; max-width: 1200px;
    height: 187px; margin: 0 auto; padding: 0 40px }
  #early-screen .mark { height: 168px; margin-top: -48px; border-radius: 36px }
  #early-screen h1 { align-self: start; margin-top: 28px; padding: 0; font: 46px/54px Lato-Black }
  #early-screen main button { grid-column: 3; align-self: center }
}
</style>
<div>
<div class="banner"></div>
<main>
  <div class="mark"></div>
  <h1 data-testid="AK_home_screen_front_page_name">${name}</h1>
  <button role="link" data-testid="AK_home_screen_front_page_button">
    <i aria-hidden="true">${GLYPHS.Menu}</i>
    <span data-testid="AK_home_screen_front_page_button_title">${texts.VIEW_MENU}</span>
  </button>
</main>
</div>`;
