/** Invitations to shared shopping lists: there is nothing to look up until the lists are built. */
export function useInviteModal() {
  return { checkInvitation: async (_force = false) => {} };
}
