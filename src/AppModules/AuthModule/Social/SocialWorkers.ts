export { handleSocialAuthentication } from './Workers/handleSocialAuthentication';
export { handleSocialLogin } from './Workers/handleSocialLogin';
