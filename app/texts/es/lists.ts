export const lists = {
  "shopListScreen.errorCleanListToast": "Ocurrió un error al limpiar la lista",
  "shopListScreen.errorToast": "No pudimos encontrar tu producto",
  "shopListScreen.deleteMemberSuccesToast": "Eliminaste a {{name}} de la lista",
  "shopListScreen.errorDeleteMemberToast": "Ocurrió un error al eliminar a {{name}} de la lista",
  "shopListScreen.pending": "Completados {{pendingItems}}/{{totalItems}}",
  "shopListScreen.helperInfo.limitMessage": "Recordá que tenés un límite de 5 integrantes",
  "shopListScreen.members.toastMessages.maxMembers": "Llegaste al límite de integrantes por lista",
  "shopListScreen.members.toastMessages.deletedSuccess": "Eliminaste a {{member.name}} de la lista",
  "shopListScreen.members.modalMessage.warningMessage": "Vas a borrar a {{member.name}}",
  "shopList.shopListMainScreen.card.incompleteList":
    "{{numberComplete}}/{{numberIncomplete}} productos completados",
  "shopList.shopListMainScreen.errorToastLimitShopList": "Llegaste al límite de listas",
  "shopList.shopListMainScreen.errorToastCreateShopList": "No pudimos crear la lista",
  "shopList.shopListMainScreen.successTotasDeleteList": "La lista {{shopListName}} fué aliminada",
  "shopList.shopListMainScreen.successToastUpdateList": "La lista {{shopListName}} fue actualizada",
  "shopList.shopListMainScreen.errorToastDeleteList": "Error al eliminar la lista",
  "shopList.shopListMainScreen.errorToastUpdateList": "Error al actualizar el nombre de la lista",
  "shopList.shopListMainScreen.errorToastDeleteListNoAdmin": "No eres administrador de esta lista",
  "shopList.shopListMainScreen.errorToastUpdateListNoProducts":
    "No podés completar la lista porque no hay productos",
  "shopList.shopListMainScreen.errorToastDeleteNotAdmin": "No eres el administrador de esta lista",
  "shopList.shopListMainScreen.errorToastNameShopList":
    "El nombre de la lista no puede estar vacío",
  "shopList.errorToast": "No pudimos encontrar tu producto",
  "shoppingList.modals.notificationInviteList.subtitle":
    "{{name}} te invitó a participar en una lista de compras colaborativa",
  "shoppingList.modals.notFound.title": "No pudimos encontrar el DNI",
  "shoppingList.modals.notFound.subtitle":
    "Revisá que esté bien ingresado, y recordá que la persona debe tener instalada la App Norvale.",
  "shoppingList.modals.notFound.buttonText": "Reintentar",
  "shoppingList.modals.notFound.cancelButton": "Cancelar",
  "shoppingList.modals.confirm.subtitle": "{{name}}",
  "shoppingList.modals.max_user_list.title": "Esta persona ya esta en 5 listas activas",
  "shoppingList.modals.error.title": "¡Ups! Ocurrió un error",
  "shoppingList.modals.error.subtitle": "En estos momentos no podemos responder a tu solicitud.",
  "shoppingList.modals.error.buttonText": "Volver a intetar",
};
