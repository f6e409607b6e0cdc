import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { isNotSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { reCaptchaSuccessToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { App } from '../startApp';
import { asDishes, type Choices, choicesOf } from './choices';
import type { Random } from './random';
import { type Screen, type Spot, showApp } from './screen';
import type { Visit } from './visits';

/** For a page to open, or a dialog to close. */
const GLANCE_MS = 400;

/** What a move means to change, and what of that has to come of it. */
export type Wishes = { -readonly [Choice in keyof Choices]?: string | undefined };

/** Somebody in front of his phone. */
export class World {
  private constructor(
    public app: App,
    public screen: Screen,
    readonly visit: Visit,
  ) {}

  static async enter(app: App, visit: Visit) {
    return new World(app, await showApp(app), visit);
  }

  /** He doesn't wait for what he has begun. */
  isInAHurry = false;
  hasBadLine = false;
  /** False when the app can't know of a change until it next opens the basket. */
  hasFreshBasket = true;
  /** Another device has changed the cart, and this one hasn't told the whole order since. */
  isChangedElsewhere = false;
  /** A bad line may have lost an update, and the whole order hasn't been told since. */
  mayCartLag = false;
  /** The cart has to hold what the basket shows: the app tells the whole order as that opens. */
  isCartTold = false;

  async wait(milliseconds = GLANCE_MS) {
    const { pass, service, store } = this.app;
    await pass(milliseconds);
    if (store.getState().reCaptchaState.isReCaptchaOpen) {
      store.dispatch(reCaptchaSuccessToken(service.backEnd.captcha.issue()));
      await pass(milliseconds);
    }
    this.screen.blink();
  }

  /** False while another takeaway than that of the basket is looked at. */
  showsOwnTakeaway() {
    const { appState, basketState } = this.app.store.getState();
    return !isNotSameStore(basketState.storeID, appState.storeConfigResponse?.id);
  }

  place = () => this.screen.route()?.name ?? '';

  spots = (label: RegExp): readonly Spot[] =>
    this.screen.spots().filter((spot) => !spot.isOff && label.test(spot.label));

  offers = (label: RegExp) => this.spots(label).some(({ press }) => press);

  sees = (text: RegExp) => text.test(this.screen.texts().join(' '));

  async press(spot: Spot | undefined) {
    spot?.press?.();
    await this.wait();
    return spot?.press !== undefined;
  }

  /** Presses the last thing with such a label, as buttons stand below; tells whether there was one. */
  tap = (label: RegExp) => this.press(this.spots(label).findLast(({ press }) => press));

  /** Presses one of them. */
  async tapOne(label: RegExp, random: Random) {
    const spot = random.pick(this.spots(label).filter(({ press }) => press));
    await this.press(spot);
    return spot?.label;
  }

  async type(field: RegExp, text: string) {
    const spot = this.spots(field).find(({ type }) => type);
    spot?.type?.(text);
    await this.wait();
    return spot !== undefined;
  }

  /** The cart behind the basket, as the service has it. */
  cart() {
    const id = this.app.store.getState().basketState.createBasketResponse?.resource_id;
    return id ? this.app.service.backEnd.carts.find(String(id)) : undefined;
  }

  /** Groups whose beginning the app was never told of: an answer was lost. */
  readonly groupsUnheardOf = new Set<number>();

  /** That of a group which he has opened again; it shows once there is a dish to take it from. */
  reopenedCoupon = '';

  noteLostGroups() {
    for (const { id, group, lines } of this.app.service.backEnd.carts.all())
      if (group && lines.length === 0 && !this.holds(id)) this.groupsUnheardOf.add(id);
  }

  /** What lies in all baskets but one. */
  otherBaskets = (cart: string) =>
    this.app.service.backEnd.carts
      .all()
      .filter(({ id }) => String(id) !== cart)
      .map(
        ({ id, lines }) =>
          `${id}: ${asDishes(lines.map(({ item, quantity }) => ({ ...item, quantity })))}`,
      );

  /** What the pay button said when it was last pressed. */
  payPress:
    | {
        readonly others: readonly string[];
        readonly label: string;
        readonly cart: string;
        readonly isChangedElsewhere: boolean;
        readonly chosen: Pick<Choices, 'orderType' | 'time' | 'notes'>;
      }
    | undefined;

  notePayment(label: string) {
    const { orderType, time, notes } = choicesOf(this.app.store.getState());
    const cart = String(this.cart()?.id);
    const others = this.otherBaskets(cart);
    // A wallet's button names no amount; the page does.
    const total = /Total: \d+\.\d\d/.exec(this.screen.texts().join(' '))?.[0];
    this.payPress = {
      label: label && `${label} ${total ?? ''}`,
      cart,
      isChangedElsewhere: this.isChangedElsewhere,
      others,
      chosen: { orderType, time, notes },
    };
  }

  /** The phone's own way back. */
  async back() {
    this.screen.back();
    await this.wait();
  }

  /** Goes back until he is there, if that lies below. */
  async backTo(place: RegExp) {
    for (let left = 8; left > 0 && !place.test(this.place()); left--) await this.back();
    return place.test(this.place());
  }

  private otherTab: Pick<World, 'app' | 'screen'> | undefined;

  hasOtherTab = () => this.otherTab !== undefined;

  /** Tells whether the app has been told of the whole basket, and has taken it in, since it was last asked. */
  takeNews(): boolean {
    const { actions, service } = this.app;
    const answered = service.local
      .requests(`/consumer/cart/${this.cart()?.id}`)
      .filter(({ status }) => status === 200);
    service.local.forgetRequests();
    if (answered.some(({ body }) => Object(body).sending)) {
      this.isChangedElsewhere = false;
      this.mayCartLag = false;
    }
    const isTold = answered.some(({ method, path }) => method === 'PUT' || /view/.test(path));
    const isShown = actions.some(({ type }) => type === BASKET_TYPE.VIEW_BASKET_SUCCESS);
    actions.length = 0;
    return isTold && isShown;
  }

  /** Whether one of his tabs shows that basket. */
  holds = (cart: string | number) =>
    [this.app, this.otherTab?.app].some((app) =>
      isSameId(app?.store.getState().basketState.createBasketResponse?.resource_id, cart),
    );

  /** To the site's other tab, which goes on meanwhile; tells whether it had to be opened. */
  async changeTab() {
    const { app, screen, otherTab } = this;
    this.otherTab = { app, screen };
    this.app = otherTab?.app ?? (await app.openTab());
    this.screen = otherTab?.screen ?? (await showApp(this.app, true));
    await this.wait();
    return !otherTab;
  }

  /** The same phone later; what was under way ended with the app. */
  async restart(afterMs: number) {
    this.screen.leave();
    this.otherTab = undefined;
    const { banners } = this.app;
    this.app = await this.app.restart({ afterMs });
    // What it still said as he closed it.
    this.app.banners.unshift(...banners);
    this.screen = await showApp(this.app);
    await this.wait(8000);
  }
}
