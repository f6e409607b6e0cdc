export interface ServerText {
  /** The server's own words. */
  readonly key: string;
  readonly errorCode?: number;
  readonly value_es: string;
}

const text = (key: string, value_es: string, errorCode?: number): ServerText => ({
  key,
  value_es,
  errorCode,
});

/** Server texts that have a Spanish wording: the server itself only knows English. */
export const APIErrorMessages = (): readonly ServerText[] => [
  text('The phone field is required.', 'Indica un número de teléfono.'),
  text('The email field is required.', 'Indica una dirección de correo.'),
  text('The password field is required.', 'Indica una contraseña.'),
  text('This phone number belongs to another account.', 'Este teléfono pertenece a otra cuenta.'),
  text('The email has already been taken.', 'Este correo ya está en uso.'),
  text('The selected token is invalid.', 'El enlace ya no es válido.'),
  text('The email or the password is not right.', 'El correo o la contraseña no son correctos.'),
  text('The code is not right.', 'El código no es correcto.'),
  text('The code has expired. Please ask for a new one.', 'El código ha caducado. Pide otro.'),
  text(
    'You have entered too many wrong codes. Please try again later.',
    'Demasiados intentos. Prueba más tarde.',
    60003,
  ),
  text('The coupon code is invalid.', 'El código de descuento no es válido.'),
  text('This coupon has expired.', 'Este descuento ha caducado.'),
  text('You have used this coupon already.', 'Ya has usado este descuento.'),
  text('Please sign in to use this coupon.', 'Inicia sesión para usar este descuento.'),
  text(
    'This coupon is only for your first order.',
    'Este descuento es solo para tu primer pedido.',
  ),
  text('Sorry, we are closed at the moment.', 'Lo sentimos, ahora mismo estamos cerrados.'),
  text(
    'Sorry, delivery is closed at the moment. You can choose collection.',
    'Ahora mismo no hay entregas. Puedes elegir recogida.',
  ),
  text(
    'Sorry, collection is closed at the moment. You can choose delivery.',
    'Ahora mismo no hay recogida. Puedes elegir entrega.',
  ),
  text('Sorry, we take no orders for later.', 'Lo sentimos, no aceptamos pedidos para más tarde.'),
  text('We don’t take cash.', 'No aceptamos efectivo.'),
  text(
    'Sorry, we are unable to deliver to this address',
    'Lo sentimos, no podemos entregar en esta dirección',
  ),
  text(
    'You need to spend <message_value> more to checkout',
    'Te faltan <message_value> para poder pagar',
    4001,
  ),
  text(
    'Please have your ID ready: we sell alcohol to adults only.',
    'Ten tu documento a mano: solo vendemos alcohol a mayores de edad.',
    1001,
  ),
  text(
    'You have been suspended from placing any orders. Please contact support.',
    'Tu cuenta está suspendida y no puedes hacer pedidos. Contacta con soporte.',
  ),
  text('Your wallet doesn’t hold enough.', 'No tienes bastante saldo en tu monedero.'),
  text(
    'Your card was declined. Please try another one.',
    'Tu tarjeta ha sido rechazada. Prueba con otra.',
  ),
  text('The security code (CVV) is not right.', 'El código de seguridad (CVV) no es correcto.'),
  text('Your card has expired.', 'Tu tarjeta ha caducado.'),
];
