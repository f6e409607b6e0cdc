import { WEB_HOST } from '#/K3VBaseModule/Config/Environments';

/** Where a restaurant signs up as a partner. */
export const YUMVIA_BECAME_A_PARTNER = `https://${WEB_HOST.FOR_BUSINESS}/partner-with-yumvia/`;
