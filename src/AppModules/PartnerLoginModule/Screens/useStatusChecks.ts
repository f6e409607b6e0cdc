import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { now } from '#/K3VBaseModule/Utils/TimeValue';
import { loginPartnerCheckStatusAction } from '../PartnerLoginActions';
import type { Partner } from '../Utils/partners';

/** Between the beginnings of two checks. */
const SPACING_MS = 1000;
const NEXT_MS = 100;

export interface PartnerSync {
  readonly isActive: boolean;
  /** The device's date and time of the last check that found the customer signed in. */
  readonly syncedAt?: string;
}

/** Asks one partner after the other, since there is one answer at a time in the state. */
export function useStatusChecks() {
  const { dispatch } = useAppStore();
  const { storeStatus, error } = useAppSelector(({ partnerState }) => partnerState);
  const [syncs, setSyncs] = useState<Readonly<Record<string, PartnerSync>>>({});
  const waiting = useRef<Partner[]>([]);
  const running = useRef<Partner>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const startedAt = useRef(Number.NEGATIVE_INFINITY);
  // The status outlives a restart, so it may stand there from an earlier check.
  const known = useRef(storeStatus);

  function startNext(pause = 0) {
    if (running.current || timer.current || waiting.current.length === 0) return;
    const wait = Math.max(startedAt.current + SPACING_MS - performance.now(), pause);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      startedAt.current = performance.now();
      running.current = waiting.current.shift();
      const storeId = running.current?.storeId;
      if (storeId !== undefined) dispatch(loginPartnerCheckStatusAction(storeId));
    }, wait);
  }
  // Every answer makes a new record of one of the two.
  const takeAnswer = useEffectEvent((status: typeof storeStatus, _error: unknown) => {
    const isNews = status !== known.current;
    known.current = status;
    const partner = running.current;
    if (!partner) return;
    running.current = undefined;
    const isActive = isNews && status.storeId === partner.storeId && status.isLoggedIn;
    if (isActive)
      setSyncs((held) => ({
        ...held,
        [partner.key ?? '']: { isActive, syncedAt: now().format('DD/MM/YYYY, HH:mm:ss') },
      }));
    startNext(NEXT_MS);
  });
  useEffect(() => {
    takeAnswer(storeStatus, error);
  }, [storeStatus, error]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    syncs,
    check(partner: Partner) {
      // Nobody would answer, and the others wait for the answer.
      if (partner.storeId === undefined) return;
      waiting.current.push(partner);
      startNext();
    },
  };
}
