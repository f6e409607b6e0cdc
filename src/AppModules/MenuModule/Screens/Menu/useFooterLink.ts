import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { setFooterClick } from '../../MenuActions';

/** A link of the site's footer or menu leads to the start of the page, once there is one. */
export function useFooterLink(isDrawn: boolean, scrollToStart: () => void) {
  const dispatch = useAppDispatch();
  const isFromFooter = useAppSelector(({ menuState }) => menuState.isFromFooterClick);
  const toStart = useEffectEvent(scrollToStart);
  useEffect(() => {
    if (!isFromFooter || !isDrawn) return;
    toStart();
    dispatch(setFooterClick(false));
  }, [isFromFooter, isDrawn, dispatch]);
}
