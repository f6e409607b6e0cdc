export { checkPartnerStatus } from './Workers/checkPartnerStatus';
export { loginPartner, updatePartnerLogin } from './Workers/loginPartner';
