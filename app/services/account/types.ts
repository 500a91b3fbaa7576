/** `av_filename` is the address of the picture. */
export type Avatar = { av_id: number | string; av_filename: string };

export type Ticket = {
  /** The day of the purchase, ISO 8601. */
  CDay_id: string;
  /** The store's name. */
  OpPoint_Description: string;
  /** Begins with the time of the sale, "HH:mm". */
  TrxEndSecond_Description: string;
  total_amount: number;
  /** Empty or "0" if `SaleTrx_InvoiceNbr` identifies the ticket instead. */
  ReceiptNbr_id: string;
  SaleTrx_InvoiceNbr: string;
};

export type TicketRequest = { date: string; invoice_nbr: string };

export type FeedbackValues = Record<"fullName" | "phoneNumber" | "emailFrom" | "comment", string>;

export type FeedbackType = "app" | "norvale" | "miNorvale";

export type IdentityCard = {
  nombre: string;
  dni: string;
  apellido: string;
  fechaEmisionDNI: string;
  fechaNacimiento: string;
  sexo: "Masculino" | "Femenino" | "";
  tramite: string;
};
