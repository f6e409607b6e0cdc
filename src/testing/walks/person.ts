import { reCaptchaSuccessToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import type { App } from '../startApp';
import type { Random } from './random';
import type { Screen, Spot } from './screen';

/** For a page to open, or a dialog to close. */
const GLANCE_MS = 400;

/** Somebody in front of his phone. */
export class Person {
  constructor(
    public app: App,
    public screen: Screen,
  ) {}

  /** What he has typed, and what was written on all that he has pressed. */
  readonly given: string[] = [];

  async wait(milliseconds = GLANCE_MS) {
    const { pass, service, store } = this.app;
    await pass(milliseconds);
    if (store.getState().reCaptchaState.isReCaptchaOpen) {
      store.dispatch(reCaptchaSuccessToken(service.backEnd.captcha.issue()));
      await pass(milliseconds);
    }
    this.screen.blink();
  }

  place = () => this.screen.route()?.name ?? '';

  spots = (label: RegExp): readonly Spot[] =>
    this.screen.spots().filter((spot) => !spot.isOff && label.test(spot.label));

  offers = (label: RegExp) => this.spots(label).some(({ press }) => press);

  sees = (text: RegExp) => text.test(this.screen.texts().join(' '));

  async press(spot: Spot | undefined) {
    this.given.push(spot?.label ?? '');
    spot?.press?.();
    await this.wait();
    return spot?.press !== undefined;
  }

  /** Presses the last thing with such a label, as buttons stand below; tells whether there was one. */
  tap = (label: RegExp) => this.press(this.spots(label).findLast(({ press }) => press));

  /** Presses one of the things with such a label, by chance. */
  async tapOne(label: RegExp, random: Random) {
    const spot = random.pick(this.spots(label).filter(({ press }) => press));
    await this.press(spot);
    return spot?.label;
  }

  async type(field: RegExp, text: string) {
    const spot = this.spots(field).find(({ type }) => type);
    this.given.push(text);
    spot?.type?.(text);
    await this.wait();
    return spot !== undefined;
  }

  /** The phone's own way back. */
  async back() {
    this.screen.back();
    await this.wait();
  }

  /** Goes back to a screen, if it lies below the current one. */
  async backTo(place: RegExp) {
    for (let left = 8; left > 0 && !place.test(this.place()); left--) await this.back();
    return place.test(this.place());
  }
}
