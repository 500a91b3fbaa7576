import { Constants } from "@/config/constants/Constants";
import { timeouts } from "@/config/timeouts";
import type { IdentityCard } from "@/services/account/types";
import { HttpClient } from "@/services/http/HttpClient";
import { outcomeOf } from "@/services/http/results";

/** Uses `HttpClient`, because `Api` would send the customer's session to the chat's vendor. */
export const ChatboxApi = {
  async sendDNIToBotmaker({ contactId, qrData }: { contactId: string; qrData: IdentityCard }) {
    const client = new HttpClient({
      url: Constants.CHATBOX_URL,
      timeout: timeouts.backend,
      headers: { Accept: "application/json", "access-token": Constants.CHATBOX_ACCESS_TOKEN },
    });
    const response = await client.post("", {
      chat: { channelId: Constants.CHATBOX_CHANNEL_ID, contactId },
      intentIdOrName: "scanFinalizado",
      variables: {
        qrNombre: qrData.nombre,
        qrDNI: qrData.dni,
        qrApellido: qrData.apellido,
        qrFechaEmisionDNI: qrData.fechaEmisionDNI,
        qrFechaNacimiento: qrData.fechaNacimiento,
        qrSexo: qrData.sexo,
        qrTramite: qrData.tramite,
      },
    });
    return outcomeOf(response);
  },
};
