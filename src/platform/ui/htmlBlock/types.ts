export interface HtmlBlockProps {
  /** As it came: it is cleaned here. */
  readonly html: string;
  /** Style rules for it, which know it by this class. */
  readonly look?: { readonly className: string; readonly css: string };
  /** Is told the path of a pressed link to another page of this site; true when it has opened that. */
  readonly openPath?: (path: string) => boolean;
}
