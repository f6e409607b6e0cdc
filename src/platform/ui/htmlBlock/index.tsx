import type { HtmlBlockProps } from './types';

/** Only a browser's page can hold HTML. */
export const HtmlBlock = (_props: HtmlBlockProps) => null;
