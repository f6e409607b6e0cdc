import { GLYPHS } from '../../K3VBaseModule/UI/CustomUI/Icons/Glyphs.ts';
import type { EarlyPage } from './withEarlyScreen.ts';

/** The first screen of a phone's app, which asks where its user is. Its letters grow with the window. */
export const welcomeScreen = ({ color, isUK, texts }: EarlyPage) => `
<style>
#early-screen { --point: min(100vmin / 375, 100vmax / 667); justify-content: flex-end; background: #111 }
#early-screen .shade { position: absolute; inset: 35% 0 0; background: linear-gradient(#0000, #000000d9, #000) }
#early-screen main { position: relative; display: grid; gap: 8px; width: 100%; max-width: 480px;
  margin: 0 auto; padding: 24px }
#early-screen h1 { font: round(34 * var(--point), 1px)/round(42 * var(--point), 1px) Lato-Bold }
#early-screen p { margin-bottom: 20px; font: round(17 * var(--point), 1px)/round(24 * var(--point), 1px) Lato-Regular }
#early-screen button { display: flex; align-items: center; justify-content: center; gap: 10px; height: 54px;
  border-radius: 14px; font: round(14 * var(--point), 1px) Lato-Bold; letter-spacing: .6px; text-transform: uppercase }
#early-screen p + button { background: ${color} }
#early-screen i { font: 22px/22px remixicon }
@media (min-width: 600px) and (min-height: 600px) {
  #early-screen { --point: min(100vw / 375, 100vh / 667) }
  @media (orientation: portrait) { #early-screen { --point: calc(.72 * min(100vw / 375, 100vh / 667)) } }
}
</style>
<div class="shade"></div>
<main>
  <h1 data-testid="AK_location_request_screen_whtas_your_location_text">${texts.WHATS_YOURS_LOCATION_TEXT}</h1>
  <p data-testid="AK_location_request_screen_we_need_your_location_text">${texts.WE_NEED_YOUR_LOCATION}</p>
  <button data-testid="AK_location_request_screen_enable_devices_location_text_click">
    <i aria-hidden="true">${GLYPHS.GPS}</i>
    <span data-testid="AK_location_request_screen_enable_devices_location_text">${texts.ENABLE_DEVICE_LOCATION}</span>
  </button>
  <button data-testid="AK_location_request_screen_enter_manually_text_click">
    <i aria-hidden="true">${GLYPHS.Search}</i>
    <span data-testid="AK_location_request_screen_enter_manually_text">${
      isUK ? texts.ENTER_POSTCODE_MANUALLY : texts.ENTER_LOCATION_MANUALLY
    }</span>
  </button>
</main>`;
