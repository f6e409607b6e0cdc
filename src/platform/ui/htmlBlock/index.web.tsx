import { useEffect, useEffectEvent, useRef } from 'react';
import { cleanHtml } from '../../page/cleanHtml';
import type { HtmlBlockProps } from './types';

/** The address names the place; the history gets no entry for it. */
function scrollTo(hash: string) {
  const goal = document.getElementById(hash.slice(1));
  if (!goal) return;
  history.replaceState(history.state, '', hash);
  goal.scrollIntoView();
}

/** A text of the site's owner, with its own look. */
export function HtmlBlock({ html, look, scrolls, openPath }: HtmlBlockProps) {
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
    if (scrolls && link?.matches('.data-scroll[href^="#"]')) {
      event.preventDefault();
      scrollTo(link.hash);
      return;
    }
    const isHere = link?.origin === location.origin && !event.ctrlKey && !event.metaKey;
    if (link && isHere && openPath?.(link.pathname)) event.preventDefault();
  });
  useEffect(() => {
    const element = block.current;
    element?.addEventListener('click', follow);
    return () => element?.removeEventListener('click', follow);
  }, []);
  if (!look) return <div ref={block} />;
  return (
    <div className={look.className}>
      <style>{look.css}</style>
      <div ref={block} />
    </div>
  );
}
