/** The system tells a dialog itself of its back button. */
export const useBrowserBack = (_isOpen: boolean, _close: () => void) => {};
