/*
 * Downloads the animation that a bad weather report names and returns it, or null until one has
 * arrived.
 */
import { useEffect, useState } from 'react';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { fetchAnimationData } from '#/K3VBaseModule/Utils/DeviceActions';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';

/** The animation of the weather report; it stays when the report is gone. */
export function useWeatherAnimation() {
  const weather = useAppSelector((state) => state.orderManagementState.weatherCondition);
  const [animation, setAnimation] = useState<object | null>(null);
  useEffect(() => {
    // False without a bad report, which the next check turns away like an empty address.
    const address = weather?.show_weather_report === true && weather.animation_url;
    if (!isNonEmptyString(address)) return;
    // Each run has its own flag. The cleanup lowers it, so a slow download for an earlier report
    // can't replace a newer animation or set state after unmounting.
    let isLatest = true;
    const take = (document: object | null) => isLatest && setAnimation(document);
    void fetchAnimationData('', null, take, address);
    return () => {
      isLatest = false;
    };
  }, [weather]);
  return animation;
}
