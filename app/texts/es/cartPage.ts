export const cartPage = {
  "checkout.cart.emptyCart": "Vaciar",
  "checkout.cart.emptyCartTitle": "Tu carrito está vacío",
  "checkout.cart.emptyCartSubtitle": "Agregá productos para comenzar a comprar",
  "checkout.cart.loadingCart": "Estamos cargando tu carrito",
  "checkout.cart.noCartTitle": "No tienes ningún carrito en curso",
  "checkout.cart.otherCategory": "Otros",
  "checkout.cart.lockedByStock": "Para continuar, eliminá los productos sin stock",
  "checkout.cart.updating": "Estamos actualizando tu carrito",
  "checkout.cart.percentOff": "-{{percent}}% OFF",
  "checkout.cart.emptyCartModalTitle": "¿Querés vaciar tu carrito?",
  "checkout.cart.emptyCartModalSubtitle": "Se quitarán todos los productos del carrito.",
  "checkout.cart.emptyCartModalCancel": "Cancelar",
  "checkout.cart.emptyCartModalConfirm": "Vaciar carrito",
  "checkout.cart.repeatLastPurchase": "Repetir última compra",
  "checkout.cart.repeatLastPurchaseModal.title": "¿Querés repetir tu última compra?",
  "checkout.cart.repeatLastPurchaseModal.description":
    "Vamos a agregar al carrito todos los productos de tu última compra de supermercado. Podés modificar o eliminar los que quieras antes de continuar.",
  "checkout.cart.repeatLastPurchaseModal.cancelButton": "No, cancelar",
  "checkout.cart.repeatLastPurchaseModal.confirmButton": "Sí, repetir compra",

  "checkout.cart.coupons.title": "Cupón",
  "checkout.cart.coupons.description": "¿Tenés un cupón de descuento?",
  "checkout.cart.coupons.addCouponPlaceholder": "Código",
  "checkout.cart.coupons.addCouponButton": "Aplicar",
  "checkout.cart.coupons.couponsListTitle": "Cupones en tu carrito",
  "checkout.cart.coupons.applied": "Descuento aplicado",
  "checkout.cart.coupons.notApplicable": "No hay productos en el carrito que apliquen a este cupón",
  "checkout.cart.coupons.remove": "Quitar el cupón {{code}}",
  "checkout.cart.coupons.removed": "Quitaste el cupón {{code}}",

  "checkout.cart.replaceProduct.title": "Criterio de reemplazo de productos",
  "checkout.cart.replaceProduct.description":
    "Si no tenemos un producto ¿Cómo preferís que lo reemplacemos?",
  "checkout.cart.replaceProduct.button": "Seleccionar criterio de reemplazo",
  "checkout.cart.replaceProduct.buttonEdit": "Editar criterio de reemplazo",
  "checkout.cart.replaceProduct.bottomsheet.title": "Reemplazo de producto",
  "checkout.cart.replaceProduct.bottomsheet.subtitle":
    "Puede que no esté disponible al preparar tu pedido. Elegí cómo querés que lo manejemos:",
  "checkout.cart.replaceProduct.bottomsheet.button": "Continuar",
  "checkout.cart.replaceProduct.options.contactMe.title": "Contactarme por reemplazo",
  "checkout.cart.replaceProduct.options.contactMe.description":
    "Te llamaremos para ofrecerte la mejor alternativa de producto, según el precio, la calidad y la cantidad elegida.",
  "checkout.cart.replaceProduct.options.noReplace.title": "No reemplazar producto",
  "checkout.cart.replaceProduct.options.noReplace.description":
    "Si no tenemos algún producto, no te llamaremos ni lo reemplazaremos.",
  "checkout.cart.replaceProduct.options.norvaleCriteria.title": "Utiliza criterio Norvale",
  "checkout.cart.replaceProduct.options.norvaleCriteria.description":
    "Nuestro equipo elegirá la mejor alternativa, considerando el precio, la calidad y la cantidad.",

  "checkout.cart.containerReturnModal.title": " ¿Tenés envases retornables para devolver?",
  "checkout.cart.containerReturnModal.subtitle":
    "En el momento de entrega del pedido se te solicitarán los envases a devolver.",
  "checkout.cart.containerReturnModal.applyAllCriteria": "Criterio para aplicar a todos:",
  "checkout.cart.containerReturnModal.selectOption": "Seleccioná una opción",
  "checkout.cart.containerReturnModal.optionYes": "Si",
  "checkout.cart.containerReturnModal.optionNo": "No",
  "checkout.cart.containerReturnModal.buttonCancel": "No tengo envases para devolver",
  "checkout.cart.containerReturnModal.buttonContinue": "Continuar",
  "checkout.cart.containerReturnModal.submitting": "Cargando...",

  "checkout.employeeDiscount.title": "Descuento de empleado",
  "checkout.employeeDiscount.externalSellersTooltip":
    "El descuento de empleados no aplica para productos vendidos y entregados por proveedores externos.",
  "checkout.employeeDiscount.tokenLabel": "N° de Token *",
  "checkout.employeeDiscount.tokenPlaceholder": "Ingresar número",
  "checkout.employeeDiscount.noUseButton": "No usar",
  "checkout.employeeDiscount.checkBalanceButton": "Consultar saldo",
  "checkout.employeeDiscount.balanceLabel": "Tu Saldo es de:",
  "checkout.employeeDiscount.useDiscountButton": "Utilizar descuento",
  "checkout.employeeDiscount.successTitle": "Descuento aplicado",
  "checkout.employeeDiscount.successButton": "Listo",
  "checkout.employeeDiscount.estimatedDiscountTextPart1": "El ",
  "checkout.employeeDiscount.estimatedDiscountBold1": "descuento",
  "checkout.employeeDiscount.estimatedDiscountTextPart2": " que veras en el Carrito es el ",
  "checkout.employeeDiscount.estimatedDiscountBold2": "estimativo",
  "checkout.employeeDiscount.estimatedDiscountTextPart3":
    " ya que se encuentra sujeto a tu saldo disponible.",
  "checkout.employeeDiscount.finalAmountText":
    "El monto final a descontar se verá reflejado en la factura luego de finalizar la compra",
};
