/** The weather on every way; it is fine until somebody at the desk says otherwise. */
export function createWeather() {
  let isBad = false;
  return {
    isBad: () => isBad,
    set(bad: boolean) {
      isBad = bad;
    },
  };
}
