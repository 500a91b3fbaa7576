import { settings } from "@/config/settings";

export const account = {
  "deleteAccountScreen.deleteAccountDesc1":
    'Al presionar "Eliminar Cuenta" se ingresará la solicitud de baja, la cual puede demorar hasta 5 días hábiles en procesarse.',
  "ticketScreen.countTickets": "{{count}} tickets",
  "ticketScreen.total": "$ {{mount}}",
  "ticketScreen.dateAndTime": " {{date}} - {{time}}",
  "ticketScreen.ticketMessage":
    "Si necesitás ver tickets con fechas anteriores a los últimos meses, contactate con",
  "filterTicketScreen.message": "Para tickets de más de 3 meses, contactá ",
  "filterTicketScreen.emailNVL": settings.contactEmail,
  "feedbackScreen.errorName": "Ingresa un Nombre válido",
  "feedbackScreen.errorNumber": "Ingresa un numero válido",
  "feedbackScreen.errorEmail": "Ingresa un email correcto",
  "feedbackScreen.errorInput": "Todos los campos son obligatorios",
  "feedbackScreen.errorComment":
    "Debe tener entre 1 y 400 caracteres. No se admiten enlaces a páginas web.",
  "feedbackScreen.errorCommentAlternative":
    "Debe tener entre 1 y 250 caracteres. No se admiten enlaces a páginas web.",
  "feedbackScreen.fullCharacter": "No mas de 400 caracteres",
  "feedbackScreen.characterLimit": "Hasta 250 caracteres",
  "feedbackScreen.errorMessageToast": "Ocurrió un error",
  "chatBoxScreen.errorParsingDNI": "El DNI escaneado no es válido. Por favor, intenta nuevamente.",
  "profileScreen.header": "Mi perfil",
  "profileScreen.entries.ecommerceEmail": "Email de compra",
};
