import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';

/** Only a takeaway's own app sells to events. */
export const isEventOrderFlow = (flag: unknown) => isCustomerApp() && flag === true;
