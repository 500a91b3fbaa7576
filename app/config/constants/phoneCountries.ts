/** The phone field starts with the first country. */
export const PHONE_COUNTRIES = [
  { id: "AR", name: "Argentina", code: "+54" },
  { id: "BO", name: "Bolivia", code: "+591" },
  { id: "BR", name: "Brasil", code: "+55" },
  { id: "CL", name: "Chile", code: "+56" },
  { id: "CO", name: "Colombia", code: "+57" },
  { id: "EC", name: "Ecuador", code: "+593" },
  { id: "ES", name: "España", code: "+34" },
  { id: "US", name: "Estados Unidos", code: "+1" },
  { id: "IT", name: "Italia", code: "+39" },
  { id: "MX", name: "México", code: "+52" },
  { id: "PY", name: "Paraguay", code: "+595" },
  { id: "PE", name: "Perú", code: "+51" },
  { id: "UY", name: "Uruguay", code: "+598" },
  { id: "VE", name: "Venezuela", code: "+58" },
] as const;
