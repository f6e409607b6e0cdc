export { chooseCountry } from './Workers/chooseCountry';
