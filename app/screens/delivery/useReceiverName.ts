import { useAppSelector } from "@/store/hooks";

export function useReceiverName(): string {
  const user = useAppSelector((state) => state.user.user);
  return `${user?.nombre ?? ""} ${user?.apellido ?? ""}`.trim() || "Usuario";
}
