export interface HtmlBlockProps {
  /** As it came: it is cleaned here. */
  readonly html: string;
  /** Style rules for it, which know it by this class. */
  readonly look?: { readonly className: string; readonly css: string };
  /** Brings a link's goal into sight when that is a place in the text, as "#cookies". */
  readonly scrolls?: boolean;
  /** Is told the path of a pressed link into this site; true when it has opened that. */
  readonly openPath?: (path: string) => boolean;
}
