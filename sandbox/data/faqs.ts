type Question = [id: number, question: string, answer: string];

const byCategory: Record<string, Question[]> = {
  "Mis pedidos": [
    [
      294,
      "¿Puedo modificar o cancelar mi pedido?",
      "Podés cancelarlo sin costo hasta que salga de la sucursal: entrá en <b>Detalle del Pedido</b> y elegí <b>Arrepentimiento de compra</b>. Para sumar productos, hacé un pedido nuevo.",
    ],
    [
      291,
      "¿Qué pasa si un producto no tiene stock?",
      "Seguimos el criterio de reemplazo que elegiste en el carrito. Si no lo reemplazamos, no te lo cobramos.",
    ],
    [
      299,
      "¿Dónde encuentro mi factura?",
      "Te la enviamos por mail cuando el pedido sale de la sucursal. También podés descargarla en www.norvale.example/facturas.",
    ],
  ],
  "Envíos y retiros": [
    [
      312,
      "¿Cuánto cuesta el envío?",
      "Depende de tu dirección y del horario que elijas. Lo ves antes de pagar.",
    ],
    [
      293,
      "¿Qué pasa si no estoy cuando llega mi pedido?",
      "Puede recibirlo cualquier persona mayor de 18 años con su DNI y el número de orden. Si no hay nadie, te llamamos para acordar otra entrega.",
    ],
    [
      296,
      "¿Cuánto tiempo tengo para retirar mi pedido?",
      "Lo guardamos hasta el cierre de la sucursal, con los frescos y congelados en frío. Después se cancela y te devolvemos el dinero.",
    ],
    [
      302,
      "¿Qué tengo que llevar para retirar un electro?",
      "Tu DNI, el número de orden y la tarjeta con la que pagaste. Tenés 10 días corridos desde que te avisamos.",
    ],
  ],
  "Cambios y devoluciones": [
    [
      297,
      "Me faltó un producto o llegó en mal estado, ¿qué hago?",
      "Escribinos dentro de las 48 horas con el número de orden y una foto. Te lo reponemos o te devolvemos el importe.",
    ],
    [
      298,
      "¿Cómo cambio o devuelvo un producto?",
      "Llevalo con la factura a cualquier sucursal dentro de los 30 días. Las condiciones están en www.norvale.example/devoluciones.",
    ],
  ],
  "Mi Norvale": [
    [
      310,
      "¿Cómo uso mis cupones en la sucursal?",
      "Activalos en la app antes de pagar y decí tu DNI en la caja: el descuento se aplica solo.",
    ],
    [
      311,
      "Olvidé mi contraseña, ¿cómo la recupero?",
      "Pedí una nueva desde la pantalla de ingreso. Te mandamos un enlace al mail de tu cuenta.",
    ],
  ],
};

export const faqCategories = Object.entries(byCategory).map(([name, questions], index) => ({
  id: index + 1,
  name,
  questions: questions.map(([id, question, answer], order) => ({ id, question, answer, order })),
}));
