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
  text('The phone has already been taken.', 'Este teléfono ya está en uso.'),
  text('The email has already been taken.', 'Este correo ya está en uso.'),
  text('The selected token is invalid.', 'El enlace ya no es válido.'),
  text('The email or password is incorrect.', 'El correo o la contraseña no son correctos.'),
  text('The verification code is incorrect.', 'El código no es correcto.'),
  text(
    'Too many attempts. Please try again later.',
    'Demasiados intentos. Prueba más tarde.',
    60003,
  ),
  text('The coupon code is invalid.', 'El código de descuento no es válido.'),
  text('This coupon has expired.', 'Este descuento ha caducado.'),
  text('The store is currently closed.', 'El restaurante está cerrado en este momento.'),
  text('We do not deliver to your area.', 'No hacemos entregas en tu zona.'),
  text('The minimum order is', 'El pedido mínimo es'),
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
  text('Your order could not be placed.', 'No se ha podido realizar tu pedido.'),
  text('Your payment was declined.', 'Tu pago ha sido rechazado.'),
  text('Your card has expired.', 'Tu tarjeta ha caducado.'),
  text('This item is no longer available.', 'Este plato ya no está disponible.'),
  text('Please enter a valid postcode.', 'Escribe un código postal válido.'),
  text('The selected time is no longer available.', 'La hora elegida ya no está disponible.'),
];
