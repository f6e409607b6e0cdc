import { useEffect, useEffectEvent, useRef } from 'react';
import { browserPage } from '../../page/browserPage';
import { cleanHtml } from '../../page/cleanHtml';
import type { HtmlBlockProps } from './types';

/** The address names the place. The history gets no entry for it: the navigator wouldn't know it. */
function scrollTo(link: HTMLAnchorElement) {
  // As it is written: in `hash`, letters such as "é" are encoded.
  const [, name = ''] = link.getAttribute('href')?.split('#') ?? [];
  // Older texts give a place a name in place of an id.
  const place = document.getElementById(name) ?? document.getElementsByName(name)[0];
  if (place) {
    history.replaceState(history.state, '', link.hash);
    place.scrollIntoView();
  } else if (['', 'top'].includes(name)) browserPage.scrollToTop();
}

const isOnThisPage = ({ href, pathname }: HTMLAnchorElement) =>
  href.includes('#') && pathname === location.pathname;

/** A text of the site's owner, with its own look. */
export function HtmlBlock({ html, look, openPath }: HtmlBlockProps) {
  const block = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let isCurrent = true;
    cleanHtml(html).then(
      (text) => {
        if (isCurrent && block.current) block.current.innerHTML = text;
      },
      // Without the code that cleans it, it can't be shown.
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [html]);

  const follow = useEffectEvent((event: MouseEvent) => {
    const link = event.target instanceof Element ? event.target.closest('a') : null;
    const isOwn = link?.origin === location.origin && !event.ctrlKey && !event.metaKey;
    if (!link || !isOwn) return;
    if (isOnThisPage(link)) {
      event.preventDefault();
      scrollTo(link);
    } else if (link.target !== '_blank' && openPath?.(link.pathname)) event.preventDefault();
  });
  useEffect(() => {
    const element = block.current;
    element?.addEventListener('click', follow);
    return () => element?.removeEventListener('click', follow);
  }, []);
  if (!look) return <div ref={block} />;
  return (
    <div className={look.className}>
      {/* It holds the owner's colours, and a saved page is read anew: none may end the element. */}
      <style>{look.css.replaceAll('<', '\\3c ')}</style>
      <div ref={block} />
    </div>
  );
}
