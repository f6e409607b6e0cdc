export const WAITING_BASKET_TYPE = { FORGET: 'forget_waiting_basket' } as const;

export const forgetWaitingBasketAction = () => ({ type: WAITING_BASKET_TYPE.FORGET });
