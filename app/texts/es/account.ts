import { settings } from "@/config/settings";

export const account = {
  "deleteAccountScreen.deleteAccountDesc1":
    'Al presionar "Eliminar Cuenta" se ingresará la solicitud de baja, la cual puede demorar hasta 5 días hábiles en procesarse.',
  "deleteAccountScreen.deleteAccount": "Eliminar Cuenta Mi Norvale",
  "deleteAccountScreen.deleteAccountTitle": "¡Nos da mucha pena que te vayas!",
  "deleteAccountScreen.deleteAccountInfo":
    "Una vez confirmada la eliminación de la cuenta de Mi Norvale, dejarás de disfrutar los beneficios de Mi Norvale y de la App Norvale. Recibirás un email cuando el proceso se haya completado.",
  "deleteAccountScreen.deleteAccountBtn": "Eliminar Cuenta",
  "deleteAccountScreen.deleteAccountCancelBtn": "Cancelar",
  "deleteAccountScreen.deleteConfirmTitle": "¿Estás seguro que deseas eliminar tu cuenta?",
  "deleteAccountScreen.deleteAccountSuccess": "La solicitud de baja fue creada con éxito",
  "deleteAccountScreen.deleteAccountSuccessDesc":
    "Te enviaremos un e-mail con la confirmación de la Baja",
  "deleteAccountScreen.deleteAccountFinish": "Finalizar",

  "ticketScreen.countTickets": "{{count}} tickets",
  "ticketScreen.total": "$ {{mount}}",
  "ticketScreen.dateAndTime": " {{date}} - {{time}}",
  "ticketScreen.myTickets": "Mis tickets de compra",
  "ticketScreen.filterApplied": "Filtro aplicado",
  "ticketScreen.time": "{{time}} hs",
  "ticketScreen.ticketDetailScreen.ticketDetail": "Detalle de ticket",
  "ticketScreen.ticketDetailScreen.noViewer":
    "Este navegador no muestra archivos PDF. Descargá el ticket para verlo.",
  "ticketScreen.ticketDetailScreen.share": "Compartir",
  "ticketScreen.ticketDetailScreen.download": "Descargar",
  "ticketScreen.ticketDetailScreen.downloaded": "Descarga completa",

  "filterTicketScreen.message": "Para tickets de más de 3 meses, contactá ",
  "filterTicketScreen.emailNVL": settings.contactEmail,
  "filterTicketScreen.filter": "Filtro",
  "filterTicketScreen.selectYearAndMonth": "Seleccioná año y mes",
  "filterTicketScreen.year": "Año",
  "filterTicketScreen.month": "Mes",
  "filterTicketScreen.select": "Seleccionar",
  "filterTicketScreen.important": " ¡Importante!",
  "filterTicketScreen.addFilter": "Aplicar filtro",

  "feedbackScreen.errorName": "Ingresa un Nombre válido",
  "feedbackScreen.errorNumber": "Ingresa un numero válido",
  "feedbackScreen.errorEmail": "Ingresa un email correcto",
  "feedbackScreen.errorComment":
    "Debe tener entre 1 y 400 caracteres. No se admiten enlaces a páginas web.",
  "feedbackScreen.errorCommentAlternative":
    "Debe tener entre 1 y 250 caracteres. No se admiten enlaces a páginas web.",
  "feedbackScreen.characterLimit": "Hasta 250 caracteres",
  "feedbackScreen.errorMessageToast": "Ocurrió un error",
  "feedbackScreen.title": "¿Tuviste algún inconveniente o querés hacernos una consulta?",
  "feedbackScreen.subtitle": "Ayudanos a mejorar y dejanos tus comentarios.",
  "feedbackScreen.titleForm": "Elegí el tipo de consulta",
  "feedbackScreen.tabs.app": "Sobre \n la App",
  "feedbackScreen.tabs.norvale": "Sobre \n Norvale",
  "feedbackScreen.tabs.bank": "Sobre \n Norvale \n Banco",
  "feedbackScreen.nameInput": "Nombre y Apellido",
  "feedbackScreen.phoneNumber": "Nº de teléfono",
  "feedbackScreen.email": "Email",
  "feedbackScreen.commentPlaceholder": "Dejanos tus comentarios acá",
  "feedbackScreen.sendForm": "Enviar Mensaje",
  "feedbackScreen.successMessageToast": "Tu consulta se envió con éxito",

  "chatBoxScreen.errorParsingDNI": "El DNI escaneado no es válido. Por favor, intenta nuevamente.",
  "chatBoxScreen.firstTitle": "Chateá con nosotros",
  "chatBoxScreen.errorParsingDNITitle": "No pudimos leer tu DNI",
  "chatBoxScreen.errorParsingDNIButton": "Aceptar",

  "profileScreen.header": "Mi perfil",
  "profileScreen.entries.ecommerceEmail": "Email de compra",
  "profileScreen.entries.dni": "DNI",
  "profileScreen.entries.firstName": "Nombre",
  "profileScreen.entries.lastName": "Apellido",
  "profileScreen.entries.email": "Email",
  "profileScreen.entries.phone": "Teléfono",
  "profileScreen.entries.address": "Dirección",
  "profileScreen.entries.password": "Contraseña",
  "profileScreen.emptyEmailEcommerce": "Sin elegir",
  "profileScreen.message":
    "Si actualizaste algún dato y aún no lo ves reflejado, por favor cerrá sesión y volvé a ingresar.",

  "photoProfile.perfilImage": "Imagen de perfil",
  "photoProfile.selectAImage": "Elegí una de estas imágenes de perfil",
  "photoProfile.picture": "Imagen {{number}}",
  "photoProfile.selectImage": "Elegir imagen de perfil",
  "photoProfile.cancel": "Cancelar",

  "frequentQuestions.header": "Preguntas Frecuentes",

  "faqsCategories.placeHolder": "¿Con qué podemos ayudarte?",
  "faqsCategories.title": "Categorías",
  "faqsCategories.search": "Resultados de tu búsqueda",
  "faqsCategories.searchButton": "Buscar",
  "faqsCategories.clearButton": "Borrar búsqueda",
  "faqsCategories.toTop": "Volver arriba",
};
