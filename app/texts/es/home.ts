// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the "$" before a placeholder is the peso sign

export const home = {
  "menuScreen.closeSession": "Cerrar sesión",
  "home.monthlyDiscounts": "Promociones bancarias de {{month}}",
  "timedBanner.countdownText": "¡Apurate! Quedan {{countdown}}",
  "menuScreen.version": "v{{version}}",
  "miNorvaleCard.miNorvale": "Mi Norvale",
  "miNorvaleCard.joinMiNorvale": "Registrate en Mi Norvale",
  "miNorvaleCard.getMiNorvaleCard": "Solicitá tu Tarjeta Mi Norvale",
  "appRecommendation.title": "Recomendá la APP y ganate un descuento de {{amount}}",
  "appRecommendation.expiration": "Vence: {{date}}",
  "appRecommendation.shareMessage":
    "¡Te invito a usar nuestra App! Usa mi código ${{referralCode}} y ganá recompensas. 📲",
  "appRecommendation.shareError": "No se pudo compartir el código.",
  "appRecommendation.desc1":
    "Compartilo por mail, WhatsApp, etc. con quien quieras. Cuando el destinatario acepte tu invitación, vas a poder usar tu descuento de ${{discountAmount}}",
};
