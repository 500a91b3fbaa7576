import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { saveTicket, sharePDF } from "@/screens/account/tickets/ticketFile";

export function useDownloadPDF() {
  const { showModal, hideModal } = useModal();

  async function downloadFile(url: string) {
    const preset = await saveTicket(url);
    if (preset) showModal(<Modal preset={preset} onClose={hideModal} />);
  }

  return { sharePDF, downloadFile };
}
