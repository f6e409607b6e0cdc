/**
 * Holds two calendar pictures as SVG text, built by putting paths into one shared frame of 24 by
 * 24. Later paths lie over earlier ones, and the colours are fixed, so they don't follow the
 * theme.
 */
const draw = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${content}</svg>`;

export const calendarPicture = draw(
  `<path fill="#4285f4" d="M4 4h16a2 2 0 0 1 2 2v4H2V6a2 2 0 0 1 2-2z"/>
<path fill="#e8eefc" d="M2 10h20v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2z"/>
<path fill="#1a55c4" d="M6 2h2v5H6zM16 2h2v5h-2zM6 13h3v3H6zM10.500 13h3v3h-3zM15 13h3v3h-3zM6 17.500h3v2.500H6z"/>`,
);

/**
 * In the last path evenodd leaves the inner circle open, which makes a ring.
 */
export const outlookLogo = draw(
  `<path fill="#28a8ea" d="M9 4h12a1 1 0 0 1 1 1v14a1 1 0 0 1-1 1H9z"/>
<path fill="#0f5ea8" d="M9 9l6.500 5L22 9v2l-6.500 5L9 11z"/>
<path fill="#0364b8" d="M3 6h10a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1z"/>
<path fill="#fff" fill-rule="evenodd" d="M8 8.500a3.500 3.500 0 1 0 0 7 3.500 3.500 0 0 0 0-7zm0 1.700a1.800 1.800 0 1 1 0 3.600 1.800 1.800 0 0 1 0-3.600z"/>`,
);
