import { useEffect, useEffectEvent, useState } from 'react';
import { useInterval } from '#/K3VBaseModule/Utils/useInterval';
import { LAST_SECOND, slideAt } from './orderSlides';

interface AnimationTimerProps {
  /** Where it begins to count. */
  readonly seconds: number;
  /** Told which slide is due, whenever that changes. */
  readonly updateData: (slide: number) => void;
}

/** Counts through the first minute. It draws nothing, so a second costs nothing. */
export function AnimationTimerComponent({ seconds, updateData }: AnimationTimerProps) {
  const [second, setSecond] = useState(seconds);
  useInterval(second < LAST_SECOND, 1000, () => setSecond((held) => held + 1));

  const slide = slideAt(second);
  const tell = useEffectEvent(updateData);
  useEffect(() => tell(slide), [slide]);
  return null;
}
