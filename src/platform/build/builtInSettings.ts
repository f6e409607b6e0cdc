const apiOf = (environment: string) => `https://api-${environment}.yumvia.test`;

const tilesOf = (look: string) => `https://maps.yumvia.test/tiles/${look}/{z}/{x}/{y}`;

const hostsOf = (host: string) => ({
  host,
  sit_host: `sit-${host}`,
  preprod_host: `preprod-${host}`,
});

/**
 * Addresses, accounts and keys that belong to the deployment. These name hosts under ".test"; the
 * build key SETTINGS replaces any of them, as {"apiAddresses": {"LIVE": "https://api.example.com"}}.
 */
export const BUILT_IN_SETTINGS = {
  webHosts: {
    /** A test host of a customer site. */
    CUSTOMER_WEB_SIT: 'sit-customer-site.test',
    /** The marketplace's test site; its first label names the product. */
    YV_UK_SIT: 'sit-yumvia-uk.test',
    YUMVIA_LIVE: 'yumvia.test',
    YUMVIA_QA: 'qa-yumvia.test',
    MUNCHARA_LIVE: 'munchara.test',
    MUNCHARA_QA: 'qa-munchara.test',
    TARNBY_LIVE: 'tarnby.test',
    TARNBY_QA: 'qa-tarnby.test',
    PAY_LIVE: 'pay.yumvia.test',
    PAY_SIT: 'sit-pay.yumvia.test',
    /** Universal links of the attribution service. */
    UNILINK: 'yumvia.unilink.test',
    FOR_BUSINESS: 'business.yumvia.test',
    /** Second-level labels of the ".com" domains on which test sites run. */
    TEST_DOMAINS: ['yumvia-sit', 'yumvia-dev', 'yumvia-qa'] as readonly string[],
    /** What the first label of the product's own sites contains. */
    PRODUCT_WORDS: ['yumvia', 'yum-via'] as readonly string[],
  },
  /** The marketplace's site in each country. */
  countryHosts: {
    UK: { ...hostsOf('yumvia.uk.test'), SIT_CX_HOST: 'sit-yumvia-franchise.uk.test' },
    IRE: hostsOf('yumvia.ie.test'),
    AUS: hostsOf('yumvia.au.test'),
    NZ: hostsOf('yumvia.nz.test'),
    US: hostsOf('yumvia.us.test'),
  },
  apiAddresses: {
    /** What the phone apps ask. */
    LIVE: 'https://api.yumvia.test',
    /** What a site asks beside its own host. */
    LIVE_ONLINE: apiOf('online'),
    /** These and the following are for tests. */
    QA: apiOf('qa'),
    API_SIT_URL: apiOf('sit'),
    API_SIT_STAGE_URL: apiOf('sit-stage'),
    PRE_PROD_ONLINE: apiOf('preprod'),
    PRE_PROD_NOCG_ONLINE: apiOf('preprod-nocg'),
    YUMVIA_SIT_URL: apiOf('yumvia-sit'),
    YV_API: apiOf('yv'),
    CUSTOMER_APP: apiOf('customer-app'),
    API_DEV: apiOf('dev'),
    DEVELOPMENT: apiOf('development'),
    PRE_PROD: apiOf('preprod-base'),
    ALPHA: apiOf('alpha'),
    BETA: apiOf('beta'),
    GAMMA: apiOf('gamma'),
    AUS: apiOf('aus'),
    UTC: apiOf('utc'),
    OPTOMANY: apiOf('optomany'),
    MUNCHARA: apiOf('munchara'),
    MUNCHARA1: apiOf('munchara1'),
    MUNCHARA2: apiOf('munchara2'),
    MUNCHARA3: apiOf('munchara3'),
    MUNCHARA4: apiOf('munchara4'),
    MUNCHARA5: apiOf('munchara5'),
    MUNCHARA_PRE_PROD: apiOf('munchara-preprod'),
    CLIENT_PROJECT: apiOf('client-project'),
  },
  /** Services beside the API; PROD is what customers' apps ask. */
  serviceHosts: {
    vantor: { QA: 'https://vantor-qa.test', PROD: 'https://vantor.test' },
    microServices: { QA: 'https://services-qa.vantor.test', PROD: 'https://services.vantor.test' },
    recommendations: {
      QA: 'https://recommendations-qa.yumvia.test',
      PROD: 'https://recommendations.yumvia.test',
    },
    giftCards: { QA: 'https://gifts-qa.yumvia.test', PROD: 'https://gifts.yumvia.test' },
    giftCardShop: {
      QA: 'https://giftcards-qa.yumvia.test',
      PREPROD: 'https://giftcards-preprod.yumvia.test',
      PROD: 'https://giftcards.yumvia.test',
    },
    partnerLogin: {
      QA: 'https://partners-qa.cratewise.test',
      PROD: 'https://partners.cratewise.test',
    },
    social: { QA: 'https://social-qa.yumvia.test', PROD: 'https://social.yumvia.test' },
    errorLog: { QA: 'https://logs-qa.yumvia.test', PROD: 'https://logs.yumvia.test' },
  },
  /** Holds each site's configuration and style sheets, and the times of orders ahead. */
  fileStore: {
    LIVE: 'https://files.yumvia.test',
    SIT: 'https://files-sit.yumvia.test',
  },
  /** Hosts of plain files, which know no takeaway, country or language. */
  staticFiles: {
    APP: 'app-files.yumvia.test',
    REGION: 'storage.yumvia.test',
    PUBLIC: 'storage.yumvia.test/public-files',
    STAGING: 'staging-files.yumvia.test',
  },
  /** Of maps in a browser; phones draw their own. */
  maps: {
    tiles: { light: tilesOf('light'), dark: tilesOf('dark'), hybrid: tilesOf('hybrid') },
    /** HTML: the credit that the tiles' maker asks for. */
    attribution: '',
  },
  /** Hosts of the map services that show the way to a takeaway. */
  directions: {
    google: 'google-maps.test',
    googleUK: 'google-maps-uk.test',
    apple: 'apple-maps.test',
  },
  /** Pages and small outside services. */
  links: {
    searchCacheHost: 'page-cache.test',
    whatsAppShare: 'https://whatsapp.test/send?text=',
    productLogo: 'https://static.yumvia.test/compressed_images/logo.svg',
    tarnbyCuisines: 'https://tarnby.test/cuisines',
    /** Behind a site's first question, and in previews of its links; a site that asks none may leave it empty. */
    locationBanner: 'https://static.yumvia.test/compressed_images/location-banner.jpg',
    /** Stands in for the map picture of a takeaway that has none. */
    takeawayMap: 'https://static.yumvia.test/static/maps/anywhere.svg',
    /** Holds the pictures of the top-10 lists and of the tiles above a list. */
    staticHost: 'https://static.yumvia.test',
    /** Where the phone apps' larger pictures are. */
    appPictures: 'https://app-pictures.yumvia.test',
    /** Pages about the game of guessing a match's score. */
    scoreGame: {
      terms: 'https://blog.yumvia.test/score-game-terms',
      winners: 'https://blog.yumvia.test/score-game-winners',
    },
    /** Asks what people think of the service. */
    reviewForm: 'https://reviews.yumvia.test/form',
    groceryBanner: {
      wide: 'https://static.yumvia.test/compressed_images/grocery-banner-wide.jpg',
      narrow: 'https://static.yumvia.test/compressed_images/grocery-banner.jpg',
    },
    giftBanner: {
      wide: 'https://static.yumvia.test/compressed_images/gift-banner-wide.jpg',
      narrow: 'https://static.yumvia.test/compressed_images/gift-banner.jpg',
    },
    reachabilityProbe: 'https://connectivity.test/generate_204',
    /** Scripts of the check that a person is there, of the prompt to sign in with Google, and of its wallet. */
    reCaptchaScript: 'https://captcha.yumvia.test/recaptcha/api.js?render=explicit&hl=en',
    oneTapScript: 'https://social.yumvia.test/one-tap/client.js',
    googlePayScript: 'https://google-pay.test/gp/p/js/pay.js',
    /** Scripts that count a site's visitors for its owner. */
    tagManagerScript: 'https://tag-manager.test/counters/gtm.js',
    pixelScript: 'https://pixel.test/counters/events.js',
    advertisingScript: 'https://advertising.test/counters/capture.js',
    /** What those scripts load further ones from, as "https://example.com": a site's page runs no others. */
    moreScriptHosts: [] as readonly string[],
    /** The text of a script that reads what the links of some campaigns carry. */
    queryParameterParser: '',
    chat: 'https://yumvia-uk.test/chat?data=',
    /** Shows a document of the web on a phone; the document's address is added. */
    documentViewer: 'https://documents.test/viewer?embedded=true&url=',
    helpCentre: 'https://help.yumvia.test/portal/en/home',
    /** The maker's other sites, named at the foot of the marketplace's pages. */
    brand: 'https://brand.yumvia.test',
    blog: 'https://blog.yumvia.test',
    careers: 'https://careers.yumvia.test',
    resellers: 'https://resellers.yumvia.test',
    privacyPolicy: 'https://yumvia.test/privacy-policy',
    publicIp: 'https://ip-echo.test/?format=json',
    appDownload: 'https://download.yumvia.test/app',
    /** Where people read the mail with a sign-in link. */
    mailInboxes: { gmail: 'https://gmail.test', outlook: 'https://outlook.test' },
    /** Where a booked table can be put into a calendar. */
    calendars: {
      google: 'https://google-calendar.test',
      outlook: 'https://outlook-calendar.test',
    },
    productOrdering: 'https://ordering.yumvia.test/ordernow/',
    clientOrdering: 'https://ordering.client.test/ordernow/',
    /** Stand in for those that the country's settings name. */
    animations: {
      confetti: 'https://static.yumvia.test/animations/confetti.json',
      pullToRefresh: 'https://static.yumvia.test/animations/pull-to-refresh.json',
      goalPostAnimation: 'https://static.yumvia.test/animations/goal-post.json',
    },
    appDownloadImages: {
      WEB_BANNER: 'https://static.yumvia.test/compressed_images/app-download-web-banner.png',
      MOBILE_BANNER: 'https://static.yumvia.test/compressed_images/app-download-mobile-banner.png',
      MOBILE_DOWNLOAD_ICON: 'https://static.yumvia.test/compressed_images/mobile-dowload.png',
      APP_STORE: 'https://static.yumvia.test/compressed_images/Appstore.svg',
      PLAY_STORE: 'https://static.yumvia.test/compressed_images/Playstore.svg',
    },
    /** The pages of the product; {country} is the country's code, as gb. */
    socialMedia: {
      facebook: 'https://facebook.test/yumvia-{country}',
      twitter: 'https://twitter.test/yumvia-{country}',
      youtube: 'https://youtube.test/yumvia-{country}',
      instagram: 'https://instagram.test/yumvia-{country}',
    },
    /** The payment firm's help for customers. */
    paymentSupport: {
      support: 'https://support.paylorn.test',
      mail: 'support@paylorn.test',
      phone: '',
    },
    /** Client sites whose menus open folded: subcategories and categories, or only the latter. */
    foldedSubcategoryHosts: [
      'client-grocer.test',
      'client-market.test',
      'client-deli.test',
      'client-cellar.test',
    ] as readonly string[],
    foldedCategoryHosts: [
      'client-diner.test',
      'client-grill.test',
      'client-bakery.test',
    ] as readonly string[],
    /** Client sites whose home and menu pages have titles of their own. */
    customTitleHosts: ['client-kitchen.test'] as readonly string[],
  },
  /** Accounts and public keys of outside services. */
  accounts: {
    API_TOKEN: 'yumviaLocalToken0123456789abcdef',
    OPEN_API_TOKEN: '0123456789abcdef0123456789abcdef',
    GLOBAL_HASH_KEY: 'yum_via_css',
    reCaptchaToken: {
      LIVE: 'recaptcha-live',
      QA: 'recaptcha-qa',
      AUTOMATION: 'recaptcha-automation',
    },
    nativeReCaptchaToken: {
      LIVE: 'recaptcha-customer-live',
      QA: 'recaptcha-customer-qa',
      AUTOMATION: 'recaptcha-customer-qa',
    },
    /** The tick on the form that books a table: a public key of the site. */
    tableBookingReCaptcha: 'recaptcha-table-booking-local-0123456789',
    zohoSupport: {
      orgId: '100000001',
      appID: 'help-desk-app',
      dataCenter: 'US',
      departmentID: '100000000000000001',
      appKey: 'chat-app',
      newAppKey: 'new-chat-app',
      accessKeyForAOS: 'chat-android',
      newAccessKeyForAOS: 'new-chat-android',
      accessKeyForIOS: 'chat-ios',
      newAccessKeyForIOS: 'new-chat-ios',
    },
    MOENGAGE_KEY: { PROD_KEY: 'YUMVIALOCALMARKETING0001' },
    /** At the advertising service, for sites that have no account of their own. */
    advertiser: 'LOCALADV',
    CHATBOT_KEY: { NEW_KEY: 'web-chat-new', OLD_KEY: 'web-chat-old' },
    firebase: {
      API_KEY: 'web-messaging',
      AUTH_DOMAIN: 'yumvia-messaging.test',
      DATABASE_URL: 'https://yumvia-messaging-data.test',
      PROJECT_ID: 'yumvia-local',
      STORAGE_BUCKET: 'yumvia-messaging-files.test',
      MESSAGE_SENDER_ID: '100000000001',
      APP_ID: '1:100000000001:web:0123456789abcdef',
      MEASUREMENT_ID: 'G-LOCAL00001',
    },
    /** Public addresses of the maker's test networks. */
    testNetworks: ['192.0.2.10', '192.0.2.11'] as readonly string[],
    /** Whose mail ends with one of these is the maker's staff, and may open the configurator. */
    staffEmailDomains: [] as readonly string[],
  },
  /** Other firms' accounts, with which the phone apps sign in. */
  signIn: {
    /**
     * Where Microsoft's page leads back to, if not to "APP-ID://oauth/". Each app needs an address of
     * its own, as the phone asks no page which of two apps it meant.
     */
    redirectUrl: '',
    facebook: {
      /** The app's id at Facebook: digits only. */
      clientId: 'facebook-login',
      authorizationEndpoint: 'https://facebook-login.test/dialog/oauth',
      tokenEndpoint: 'https://facebook-login.test/oauth/access_token',
    },
    microsoft: {
      clientId: 'microsoft-identity',
      authorizationEndpoint: 'https://microsoft-login.test/common/oauth2/v2.0/authorize',
      tokenEndpoint: 'https://microsoft-login.test/common/oauth2/v2.0/token',
    },
  },
  /** What the services against card fraud call the app's framework, and the source of its device data. */
  fraudData: { framework: 'react-native', deviceSource: 'device-info' },
  /** Each gateway's merchant, as the device's wallets and the gateway itself know him. */
  paymentGateways: {
    common: {
      gpayWebMerchantId: 'LOCALGPAYWEB0001',
      /** Moves every gateway to its test accounts. */
      isSandBox: false,
      /** A merchant whose site is validated as "customer". */
      customerMerchantIdWeb: 'eoxaqqin.thy.vgtourxf0.uztzbfaz',
    },
    checkout: {
      key: 'checkout',
      gateway: 'checkoutltd',
      merchantId: 'merchant.test.yumvia.checkout',
      sandbox_merchantId: 'merchant.test.yumvia.checkout.sandbox',
      web_merchantId: 'merchant.test.yumvia.checkout',
      web_sandbox_merchantId: 'merchant.test.yumvia.checkout.sandbox',
      gatewayMerchantId: 'local-live-checkout-key',
      gatewaySandboxMerchantId: 'local-test-checkout-key',
      kountMerchantId: '100001',
    },
    adyen: {
      key: 'adyen',
      gateway: 'adyen',
      merchantId: 'merchant.test.yumvia.adyen',
      sandbox_merchantId: 'merchant.test.yumvia.adyen.sandbox',
      web_merchantId: 'merchant.test.yumvia.adyen',
      web_sandbox_merchantId: 'merchant.test.yumvia.adyen.sandbox',
      gatewayMerchantId: 'YumviaLocal',
      gatewaySandboxMerchantId: 'YumviaLocal',
    },
    adyen_quidora: {
      key: 'adyen',
      gateway: 'adyen',
      merchantId: 'merchant.test.quidora.adyen',
      sandbox_merchantId: 'merchant.test.quidora.adyen.sandbox',
      web_merchantId: 'merchant.test.quidora.adyen',
      web_sandbox_merchantId: 'merchant.test.quidora.adyen.sandbox',
      gatewayMerchantId: 'QuidoraLocal',
      gatewaySandboxMerchantId: 'QuidoraLocal',
    },
    stripe: {
      key: 'stripe',
      merchantId: 'merchant.test.yumvia',
      sandbox_merchantId: 'merchant.test.yumvia',
      gatewayMerchantId: 'local-live-publishable-key',
      gatewaySandboxMerchantId: 'local-test-publishable-key',
    },
  },
};
