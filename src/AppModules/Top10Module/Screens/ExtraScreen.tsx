/** Gives the tab of a site's own extra page a screen; there is nothing on it. */
export default function ExtraScreen() {
  return null;
}
