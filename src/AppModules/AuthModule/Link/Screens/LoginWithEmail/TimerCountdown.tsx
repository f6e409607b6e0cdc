import { useEffect, useEffectEvent, useState } from 'react';
import { selectmagicLinkButtonTapTime } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useAuthStyle } from '../../../Styles/useAuthStyle';

const SECOND = 1000;

interface TimerCountdownProps {
  /** Another link may be asked for. */
  readonly onEnd: () => void;
}

/** The seconds until another link may be asked for. It alone draws itself anew each second. */
export function TimerCountdown({ onEnd }: TimerCountdownProps) {
  const styles = useAuthStyle();
  const endsAt = useAppSelector(selectmagicLinkButtonTapTime)?.buttonEnableTime ?? 0;
  const [now, setNow] = useState(Date.now);
  const isOver = !(endsAt > now);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (isOver) {
      end();
      return;
    }
    const timer = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(timer);
  }, [isOver]);

  if (isOver) return null;
  const seconds = Math.round((endsAt - now) / SECOND);
  return (
    <K3VText
      role="timer"
      style={[styles.timerColor, { marginTop: 8 }]}
    >{`00:${`${seconds}`.padStart(2, '0')}`}</K3VText>
  );
}
