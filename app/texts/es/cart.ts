export const cart = {
  "cart.quantity.increase": "Sumar una unidad {{productName}}",
  "cart.quantity.decrease": "Restar una unidad {{productName}}",
  "cart.quantity.remove": "Quitar del carrito {{productName}}",
  "cart.priceBefore": "Antes {{price}}",
  "cart.unitTag": "U",
  "plp.addToCartMax": "MÁX",
  "plp.splitCart.splitModal.description":
    "Dividimos tu compra en diferentes Carritos para poder completar la entrega de tu pedido correctamente.",
  "checkout.cart.title": "Carrito",
  "checkout.cart.delete": "Eliminar",
  "checkout.cart.productDeletedTitle": "Producto eliminado",
  "checkout.cart.undo": "Deshacer",
  "checkout.cart.close": "Cerrar",
  "checkout.cart.outOfStockTitle": "Productos sin stock",
  "checkout.cart.removeProducts": "Eliminar productos",
  "checkout.cart.summary.title": "Resumen",
  "checkout.paymentSuccess.orderSummary.products": "Productos",
  "checkout.paymentSuccess.orderSummary.shippingCost": "Costo del envío",
  "checkout.paymentSuccess.orderSummary.free": "Gratis",
  "checkout.paymentSuccess.orderSummary.discounts": "Descuentos",
  "checkout.shippingCostFrom": "A partir de",
  "checkout.cart.maximumQuantityModal.button": "Entendido",
  "checkout.cart.maximumQuantityModal.title":
    "Alcanzaste el máximo de productos para Envío Inmediato",
  "checkout.cart.maximumQuantityModal.subtitle":
    "El Envío Inmediato permite hasta {{quantity}} unidades por compra. Reducí la cantidad de productos o cambiá la modalidad de entrega para continuar.",
  "checkout.cart.repeatLastPurchaseError.title": "No se puede repetir tu última compra",
  "checkout.cart.repeatLastPurchaseError.description":
    "No hay una compra anterior compatible con tu tienda o modalidad de entrega actual. Podés comenzar una compra nueva cuando quieras.",
  "checkout.cart.repeatLastPurchaseError.confirmButton": "Aceptar",
  "checkout.cart.deleteProductError":
    "No se pudo eliminar el producto del carrito. Intentá nuevamente.",
  "checkout.cart.error.title": "Error en el carrito",
  "checkout.cart.coupons.descriptionMax":
    "Llegaste al máximo de cupones permitidos. Podés eliminar uno de la lista para cambiar por otro.",
  "checkout.cart.coupons.helper": "Máximo: 5 cupones",
  "checkout.cart.coupons.error": "El código ingresado no existe o ya no está activo.",
  "checkout.cart.coupons.errorDuplicate": "Este cupón ya ha sido aplicado.",
  "checkout.cart.deliveryIncompatibilityModal.title": "Es necesario cambiar tu método de entrega",
  "checkout.cart.deliveryIncompatibilityModal.description":
    "Tu carrito actual no es compatible con la dirección o método de entrega seleccionado. Por favor, elegí un nuevo método de entrega para continuar.",
  "checkout.cart.deliveryIncompatibilityModal.button": "Cambiar método de entrega",
  "checkout.cart.deliveryIncompatibilityModal.cancel": "Cancelar",
  "checkout.employeeDiscount.tokenError": "El token ingresado no existe o no ya no está activo",
};
