/**
 * Builds the iOS permission texts with the app's name put in, one block for each of five
 * languages. The helper spreads three sentences over four keys: the calendar sentence serves both
 * full and write-only access, as which key iOS reads depends on its version. The sentences go in
 * by position, as location, calendar and tracking, so a swapped pair would still compile and give
 * people the wrong reason.
 */
const questions = (location: string, calendar: string, tracking: string) => ({
  ios: {
    NSLocationWhenInUseUsageDescription: location,
    NSCalendarsUsageDescription: calendar,
    NSCalendarsWriteOnlyAccessUsageDescription: calendar,
    NSUserTrackingUsageDescription: tracking,
  },
});

/** What an iPhone asks in the app's name, by Apple's word for each language of the app's texts. */
export const phoneQuestions = (app: string) => ({
  en: questions(
    `${app} uses your location to find food near you.`,
    `${app} adds the tables that you book to your calendar.`,
    `This lets ${app} show you offers that suit you.`,
  ),
  es: questions(
    `${app} usa tu ubicación para encontrar comida cerca de ti.`,
    `${app} añade a tu calendario las mesas que reservas.`,
    `Así ${app} puede mostrarte ofertas que te interesen.`,
  ),
  fr: questions(
    `${app} utilise votre position pour trouver à manger près de vous.`,
    `${app} ajoute à votre calendrier les tables que vous réservez.`,
    `${app} peut ainsi vous montrer des offres qui vous conviennent.`,
  ),
  'zh-Hans': questions(
    `${app} 会用你的位置查找附近的美食。`,
    `${app} 会把你预订的餐桌加到日历里。`,
    `这样 ${app} 就能为你推荐合适的优惠。`,
  ),
  'zh-Hant': questions(
    `${app} 會用你的位置尋找附近的美食。`,
    `${app} 會把你預訂的餐桌加到行事曆。`,
    `這樣 ${app} 就能為你推薦合適的優惠。`,
  ),
});
