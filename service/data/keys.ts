/** What the apps are built with by default, and what this service therefore expects. */
export const APP_TOKEN = 'yumviaLocalToken0123456789abcdef';
/** Stands in the addresses of calls that anyone may make. */
export const OPEN_TOKEN = '0123456789abcdef0123456789abcdef';

/** Appended to a site's host before the digest that names its style sheet. */
export const STYLE_SHEET_SALT = 'yum_via_css';
