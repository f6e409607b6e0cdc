/** What the service says to customers, in English, and how it reads here. */
export const esServerTexts = {
  'The phone field is required.': 'Indica un número de teléfono.',
  'The email field is required.': 'Indica una dirección de correo.',
  'The password field is required.': 'Indica una contraseña.',
  'The selected email is invalid.': 'No conocemos este correo.',
  'The selected token is invalid.': 'El enlace ya no es válido.',
  'The email has already been taken.': 'Este correo ya está en uso.',
  'The email or the password is not right.': 'El correo o la contraseña no son correctos.',
  'The current password is not right.': 'La contraseña actual no es correcta.',
  'The passwords are not the same.': 'Las contraseñas no coinciden.',
  'This phone number belongs to another account.': 'Este teléfono pertenece a otra cuenta.',
  'The code is not right.': 'El código no es correcto.',
  'The code has expired. Please ask for a new one.': 'El código ha caducado. Pide otro.',
  'You have entered too many wrong codes. Please try again later.':
    'Demasiados intentos. Prueba más tarde.',
  'The captcha could not be verified. Please try again.':
    'No hemos podido comprobar que eres una persona. Inténtalo de nuevo.',
  'This account does not exist.': 'Esta cuenta no existe.',
  'Please sign in first.': 'Primero inicia sesión.',
  'Please sign in again.': 'Inicia sesión de nuevo.',
  'Please sign in or give your details first.': 'Primero inicia sesión o indica tus datos.',
  'You have been suspended from placing any orders. Please contact support.':
    'Tu cuenta está suspendida y no puedes hacer pedidos. Contacta con soporte.',
  'This sign-in is no longer valid. Please try again.':
    'Este inicio de sesión ya no es válido. Inténtalo de nuevo.',
  'The reset link is not valid.': 'El enlace para la contraseña no es válido.',
  'The reset link has expired.': 'El enlace para la contraseña ha caducado.',
  'This link is not valid.': 'Este enlace no es válido.',
  'This link has expired. Please ask for a new one.': 'Este enlace ha caducado. Pide otro.',
  'This link has been used already.': 'Este enlace ya se ha usado.',
  'Sorry, we are unable to deliver to this address':
    'Lo sentimos, no podemos entregar en esta dirección',
  'You need to spend <message_value> more to checkout':
    'Te faltan <message_value> para poder pagar',
  'Please have your ID ready: we sell alcohol to adults only.':
    'Ten tu documento a mano: solo vendemos alcohol a mayores de edad.',
  'The coupon code is invalid.': 'El código de cupón no es válido.',
  'This coupon has expired.': 'Este cupón ha caducado.',
  'You have used this coupon already.': 'Ya has usado este cupón.',
  'Please sign in to use this coupon.': 'Inicia sesión para usar este cupón.',
  'This coupon is only for your first order.': 'Este cupón es solo para tu primer pedido.',
  'This coupon needs an order of <message_value> or more.':
    'Este cupón vale para pedidos de <message_value> o más.',
  'This takeaway has nothing that the coupon gives away.':
    'Este restaurante no tiene lo que regala el cupón.',
  'The selected gift card is invalid.': 'Esta tarjeta de regalo no es válida aquí.',
  'There is no such gift card.': 'No conocemos esta tarjeta de regalo.',
  'This gift card belongs to another takeaway.': 'Esta tarjeta de regalo es de otro restaurante.',
  'Your basket is empty.': 'Tu carrito está vacío.',
  'Somebody else has chosen this dish.': 'Este plato lo ha elegido otra persona.',
  'This group order could not be found.': 'No encontramos este pedido en grupo.',
  'This group order can’t be changed any more.': 'Este pedido en grupo ya no se puede cambiar.',
  'Only the person who started this group order can do that.':
    'Solo puede hacerlo quien creó este pedido en grupo.',
  'Sorry, <message_value> does not deliver to this postcode.':
    'Lo sentimos, <message_value> no entrega en este código postal.',
  'We could not find this postcode.': 'No encontramos este código postal.',
  'This address could not be found.': 'No encontramos esta dirección.',
  'This takeaway could not be found.': 'No encontramos este restaurante.',
  'This menu is for approved customers only.': 'Este menú es solo para clientes aprobados.',
  'Sorry, we are closed at the moment.': 'Lo sentimos, ahora mismo estamos cerrados.',
  'Sorry, delivery is closed at the moment. You can choose collection.':
    'Ahora mismo no hay entregas. Puedes elegir recogida.',
  'Sorry, collection is closed at the moment. You can choose delivery.':
    'Ahora mismo no hay recogida. Puedes elegir entrega.',
  'Sorry, we take no orders for later.': 'Lo sentimos, no aceptamos pedidos para más tarde.',
  'The time that you chose has passed. Please choose another one.':
    'La hora que elegiste ya ha pasado. Elige otra.',
  'The time that you chose is fully booked. Please choose another one.':
    'La hora que elegiste está completa. Elige otra.',
  'The event takes no orders for this time. Please choose another one.':
    'El evento no acepta pedidos para esta hora. Elige otra.',
  'We don’t take cash.': 'No aceptamos efectivo.',
  'We don’t take cards.': 'No aceptamos tarjetas.',
  'Alcohol can’t be paid for in cash.': 'El alcohol no se puede pagar en efectivo.',
  'We take cash after <message_value> orders.':
    'Aceptamos efectivo después de <message_value> pedidos.',
  'Please choose your table.': 'Elige tu mesa.',
  'Your wallet doesn’t hold enough.': 'No tienes bastante saldo en tu monedero.',
  'Your card was declined. Please try another one.':
    'Tu tarjeta ha sido rechazada. Prueba con otra.',
  'The security code (CVV) is not right.': 'El código de seguridad (CVV) no es correcto.',
  'Your card has expired.': 'Tu tarjeta ha caducado.',
  'This card could not be found.': 'No encontramos esta tarjeta.',
  'The bank did not answer.': 'El banco no ha respondido.',
  'The payer left the page.': 'El pago se ha cancelado.',
  'The amount has changed. Please look at your basket again.':
    'El importe ha cambiado. Revisa tu carrito.',
  'The amounts don’t add up to the total.': 'Los importes no suman el total.',
  'This order isn’t free. Please choose how to pay.': 'Este pedido no es gratis. Elige cómo pagar.',
  'Some dishes have sold out.': 'Algunos platos se han agotado.',
  'This order is already paid.': 'Este pedido ya está pagado.',
  'This payment is still being processed.': 'Este pago aún se está procesando.',
  'This payment link has expired.': 'Este enlace de pago ha caducado.',
  'This payment token is not valid.': 'Este pago no es válido. Inténtalo de nuevo.',
  'This page has expired.': 'Esta página ha caducado.',
  'This order belongs to somebody else.': 'Este pedido es de otra persona.',
  'This order belongs to another takeaway.': 'Este pedido es de otro restaurante.',
  'This order could not be found.': 'No encontramos este pedido.',
  'This order is not yours.': 'Este pedido no es tuyo.',
  'This order has expired.': 'Este pedido ha caducado.',
  'This order has been cancelled already.': 'Este pedido ya se había cancelado.',
  'This order has been cancelled.': 'Este pedido se ha cancelado.',
  'The takeaway has begun with this order, so it can’t be cancelled here.':
    'El restaurante ya ha empezado este pedido, así que aquí no se puede cancelar.',
  'This order has come to its end.': 'Este pedido ya ha terminado.',
  'This order has not arrived yet.': 'Este pedido aún no ha llegado.',
  'A refund has already been requested for this order.':
    'Ya se ha pedido un reembolso de este pedido.',
  'Nothing was paid for this, or it was refunded already.':
    'No se pagó nada por esto o ya se ha reembolsado.',
  'Please ask the takeaway for your money back.': 'Pide el reembolso al restaurante.',
  'This order was cancelled, and your money is on its way back.':
    'Este pedido se canceló y tu dinero está en camino.',
  'No refund of this order waits for a choice.':
    'Ningún reembolso de este pedido espera tu elección.',
  'Nobody waits for an answer about this order.': 'Ya no hace falta responder sobre este pedido.',
  'Your wallet has no such transaction.': 'Tu monedero no tiene este movimiento.',
  'This money has been moved to your card already.': 'Este dinero ya ha pasado a tu tarjeta.',
  'The time to move this money to your card has passed.':
    'Ya no se puede pasar este dinero a tu tarjeta.',
  'This money can’t be moved to a card.': 'Este dinero no se puede pasar a una tarjeta.',
  'This takeaway takes no table bookings.': 'Este restaurante no acepta reservas de mesa.',
  'Tables can be booked for the next <message_value> days.':
    'Se puede reservar mesa para los próximos <message_value> días.',
  'No table is free at this time. Please choose another one.':
    'A esta hora no hay mesas libres. Elige otra.',
  'We have tables for up to <message_value> people.':
    'Tenemos mesas para <message_value> personas como máximo.',
  'This match has been played.': 'Este partido ya se ha jugado.',
  'You have guessed this match with this order already.':
    'Ya has hecho tu pronóstico de este partido con este pedido.',
  'We cannot take your orders online at the moment. Please call us.':
    'Ahora mismo no aceptamos tus pedidos en línea. Llámanos.',
  'The partner does not know this email and password.':
    'El correo o la contraseña de la cuenta de socio no son correctos.',
  'Your request was sent to the takeaway.': 'Hemos enviado tu solicitud al restaurante.',
  'You have already asked this takeaway.': 'Ya has enviado una solicitud a este restaurante.',
  'The takeaway is too busy for this order.':
    'El restaurante tiene demasiado trabajo para este pedido.',
};
