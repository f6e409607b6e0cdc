/*
 * Holds the French reading of the sentences that the service says in English, with the English
 * sentence itself as the key. A key has to keep the service's wording to the letter, including the
 * curly apostrophe in words such as don’t and the missing full stop in some sentences. The French
 * side is free to say what helps the customer instead of translating word for word: the sentence
 * about a payer leaving the page reads as a cancelled payment, and the one about an invalid token
 * speaks of a link that no longer works.
 */
import type { ServerTexts } from '../LocalizationModels';

/**
 * The type takes its keys from the Spanish list, so a sentence is added there first; until it is
 * added here too, this object doesn't compile, and neither does a key that the Spanish list lacks.
 * The compiler doesn't look inside the texts: message_value in angle brackets must be copied
 * unchanged, though it may move, as in the sentence about booking days, where it comes before the
 * French words for next days. Customers are addressed with vous, a takeaway is a restaurant and a
 * coupon is a code promo, and new texts should keep to these words.
 */
export const frServerTexts: ServerTexts = {
  'The phone field is required.': 'Indiquez un numéro de téléphone.',
  'The email field is required.': 'Indiquez une adresse e-mail.',
  'The password field is required.': 'Indiquez un mot de passe.',
  'The selected email is invalid.': 'Nous ne connaissons pas cette adresse e-mail.',
  'The selected token is invalid.': 'Ce lien n’est plus valable.',
  'The email has already been taken.': 'Cette adresse e-mail est déjà utilisée.',
  'The email or the password is not right.': 'L’adresse e-mail ou le mot de passe est incorrect.',
  'The current password is not right.': 'Le mot de passe actuel est incorrect.',
  'The passwords are not the same.': 'Les mots de passe sont différents.',
  'This phone number belongs to another account.': 'Ce numéro appartient à un autre compte.',
  'The code is not right.': 'Le code est incorrect.',
  'The code has expired. Please ask for a new one.': 'Le code a expiré. Demandez-en un autre.',
  'You have entered too many wrong codes. Please try again later.':
    'Trop d’essais. Réessayez plus tard.',
  'The captcha could not be verified. Please try again.':
    'Nous n’avons pas pu vérifier que vous êtes une personne. Réessayez.',
  'This account does not exist.': 'Ce compte n’existe pas.',
  'Please sign in first.': 'Connectez-vous d’abord.',
  'Please sign in again.': 'Reconnectez-vous.',
  'Please sign in or give your details first.':
    'Connectez-vous ou indiquez d’abord vos coordonnées.',
  'You have been suspended from placing any orders. Please contact support.':
    'Votre compte est suspendu et vous ne pouvez pas commander. Contactez l’assistance.',
  'This sign-in is no longer valid. Please try again.':
    'Cette connexion n’est plus valable. Réessayez.',
  'The reset link is not valid.': 'Le lien pour changer de mot de passe n’est pas valable.',
  'The reset link has expired.': 'Le lien pour changer de mot de passe a expiré.',
  'This link is not valid.': 'Ce lien n’est pas valable.',
  'This link has expired. Please ask for a new one.': 'Ce lien a expiré. Demandez-en un autre.',
  'This link has been used already.': 'Ce lien a déjà servi.',
  'Sorry, we are unable to deliver to this address': 'Désolé, nous ne livrons pas à cette adresse',
  'You need to spend <message_value> more to checkout':
    'Ajoutez <message_value> de plus pour pouvoir commander',
  'Please have your ID ready: we sell alcohol to adults only.':
    'Préparez une pièce d’identité : nous ne vendons de l’alcool qu’aux adultes.',
  'The coupon code is invalid.': 'Ce code promo n’est pas valable.',
  'This coupon has expired.': 'Ce code promo a expiré.',
  'You have used this coupon already.': 'Vous avez déjà utilisé ce code promo.',
  'Please sign in to use this coupon.': 'Connectez-vous pour utiliser ce code promo.',
  'This coupon is only for your first order.':
    'Ce code promo ne vaut que pour votre première commande.',
  'This coupon needs an order of <message_value> or more.':
    'Ce code promo vaut à partir de <message_value> de commande.',
  'This takeaway has nothing that the coupon gives away.':
    'Ce restaurant n’a rien de ce que le code promo offre.',
  'The selected gift card is invalid.': 'Cette carte cadeau n’est pas valable ici.',
  'There is no such gift card.': 'Nous ne connaissons pas cette carte cadeau.',
  'This gift card belongs to another takeaway.':
    'Cette carte cadeau est celle d’un autre restaurant.',
  'Your basket is empty.': 'Votre panier est vide.',
  'Somebody else has chosen this dish.': 'Quelqu’un d’autre a choisi ce plat.',
  'This group order could not be found.': 'Cette commande groupée est introuvable.',
  'This group order can’t be changed any more.':
    'Cette commande groupée ne peut plus être modifiée.',
  'Only the person who started this group order can do that.':
    'Seule la personne qui a créé cette commande groupée peut le faire.',
  'Sorry, <message_value> does not deliver to this postcode.':
    'Désolé, <message_value> ne livre pas à ce code postal.',
  'We could not find this postcode.': 'Ce code postal est introuvable.',
  'This address could not be found.': 'Cette adresse est introuvable.',
  'This takeaway could not be found.': 'Ce restaurant est introuvable.',
  'This menu is for approved customers only.': 'Ce menu est réservé aux clients approuvés.',
  'Sorry, we are closed at the moment.': 'Désolé, nous sommes fermés pour l’instant.',
  'Sorry, delivery is closed at the moment. You can choose collection.':
    'Nous ne livrons pas pour l’instant. Vous pouvez choisir le retrait.',
  'Sorry, collection is closed at the moment. You can choose delivery.':
    'Le retrait n’est pas possible pour l’instant. Vous pouvez choisir la livraison.',
  'Sorry, we take no orders for later.': 'Désolé, nous ne prenons pas de précommandes.',
  'The time that you chose has passed. Please choose another one.':
    'L’heure que vous aviez choisie est passée. Choisissez-en une autre.',
  'The time that you chose is fully booked. Please choose another one.':
    'L’heure que vous aviez choisie est complète. Choisissez-en une autre.',
  'The event takes no orders for this time. Please choose another one.':
    'L’événement ne prend pas de commandes pour cette heure. Choisissez-en une autre.',
  'We don’t take cash.': 'Nous n’acceptons pas les espèces.',
  'We don’t take cards.': 'Nous n’acceptons pas les cartes.',
  'Alcohol can’t be paid for in cash.': 'L’alcool ne peut pas être payé en espèces.',
  'We take cash after <message_value> orders.':
    'Nous acceptons les espèces après <message_value> commandes.',
  'Please choose your table.': 'Choisissez votre table.',
  'Your wallet doesn’t hold enough.': 'Votre portefeuille ne contient pas assez.',
  'Your card was declined. Please try another one.':
    'Votre carte a été refusée. Essayez-en une autre.',
  'The security code (CVV) is not right.': 'Le code de sécurité (CVV) est incorrect.',
  'Your card has expired.': 'Votre carte a expiré.',
  'This card could not be found.': 'Cette carte est introuvable.',
  'The bank did not answer.': 'La banque n’a pas répondu.',
  'The payer left the page.': 'Le paiement a été annulé.',
  'The amount has changed. Please look at your basket again.':
    'Le montant a changé. Vérifiez votre panier.',
  'The amounts don’t add up to the total.': 'Les montants ne correspondent pas au total.',
  'This order isn’t free. Please choose how to pay.':
    'Cette commande n’est pas gratuite. Choisissez comment payer.',
  'Some dishes have sold out.': 'Certains plats sont épuisés.',
  'This order is already paid.': 'Cette commande est déjà payée.',
  'This payment is still being processed.': 'Ce paiement est encore en cours.',
  'This payment link has expired.': 'Ce lien de paiement a expiré.',
  'This payment token is not valid.': 'Ce paiement n’est pas valable. Réessayez.',
  'This page has expired.': 'Cette page a expiré.',
  'This order belongs to somebody else.': 'Cette commande est celle de quelqu’un d’autre.',
  'This order belongs to another takeaway.': 'Cette commande est celle d’un autre restaurant.',
  'This order could not be found.': 'Cette commande est introuvable.',
  'This order is not yours.': 'Cette commande n’est pas la vôtre.',
  'This order has expired.': 'Cette commande a expiré.',
  'This order has been cancelled already.': 'Cette commande était déjà annulée.',
  'This order has been cancelled.': 'Cette commande a été annulée.',
  'The takeaway has begun with this order, so it can’t be cancelled here.':
    'Le restaurant a commencé cette commande : elle ne peut plus être annulée ici.',
  'This order has come to its end.': 'Cette commande est terminée.',
  'This order has not arrived yet.': 'Cette commande n’est pas encore arrivée.',
  'A refund has already been requested for this order.':
    'Un remboursement a déjà été demandé pour cette commande.',
  'Nothing was paid for this, or it was refunded already.':
    'Rien n’a été payé pour cela, ou c’est déjà remboursé.',
  'Please ask the takeaway for your money back.': 'Demandez le remboursement au restaurant.',
  'This order was cancelled, and your money is on its way back.':
    'Cette commande a été annulée et vous êtes en cours de remboursement.',
  'No refund of this order waits for a choice.':
    'Aucun remboursement de cette commande n’attend votre choix.',
  'Nobody waits for an answer about this order.': 'Cette commande n’attend plus de réponse.',
  'Your wallet has no such transaction.': 'Votre portefeuille ne contient pas ce mouvement.',
  'This money has been moved to your card already.': 'Cet argent a déjà été versé sur votre carte.',
  'The time to move this money to your card has passed.':
    'Le délai pour verser cet argent sur votre carte est passé.',
  'This money can’t be moved to a card.': 'Cet argent ne peut pas être versé sur une carte.',
  'This takeaway takes no table bookings.': 'Ce restaurant ne prend pas de réservations.',
  'Tables can be booked for the next <message_value> days.':
    'Vous pouvez réserver une table pour les <message_value> prochains jours.',
  'No table is free at this time. Please choose another one.':
    'Aucune table n’est libre à cette heure. Choisissez-en une autre.',
  'We have tables for up to <message_value> people.':
    'Nos tables accueillent jusqu’à <message_value> personnes.',
  'This match has been played.': 'Ce match est terminé.',
  'You have guessed this match with this order already.':
    'Vous avez déjà donné votre pronostic pour ce match avec cette commande.',
  'We cannot take your orders online at the moment. Please call us.':
    'Nous ne pouvons pas prendre vos commandes en ligne pour l’instant. Appelez-nous.',
  'The partner does not know this email and password.':
    'L’adresse e-mail ou le mot de passe du compte partenaire est incorrect.',
  'Your request was sent to the takeaway.': 'Votre demande a été envoyée au restaurant.',
  'You have already asked this takeaway.': 'Vous avez déjà fait une demande à ce restaurant.',
  'The takeaway is too busy for this order.':
    'Le restaurant a trop de travail pour cette commande.',
};
