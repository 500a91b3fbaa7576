import type { FastifyInstance } from "fastify";
import { Server, type Socket } from "socket.io";
import { customerIdOf, sessionWith } from "../commerce";

function customerOf({ handshake }: Socket): string | undefined {
  const session = sessionWith(String(handshake.auth.sessionToken));
  return session && customerIdOf(session.person);
}

/** A phone exchanges messages only with the phones of its own customer. */
function serve(socket: Socket) {
  const userId = String(socket.handshake.query.userId);
  socket.on("join", (message?: { userId?: unknown }) => {
    if (message?.userId === userId) socket.join(userId);
  });
  socket.on("refresh", (message: unknown) => {
    if (customerOf(socket) === userId) socket.to(userId).emit("refresh", message);
  });
}

export function cartSyncSocket(app: FastifyInstance) {
  // With `destroyUpgrade`, socket.io may close the development server's sockets on this port.
  const io = new Server(app.server, {
    transports: ["websocket"],
    serveClient: false,
    destroyUpgrade: false,
  });
  io.use((socket, next) => {
    const customer = customerOf(socket);
    const isProved = customer !== undefined && customer === socket.handshake.query.userId;
    next(isProved ? undefined : new Error("Unknown customer session"));
  });
  io.on("connection", serve);
  app.addHook("preClose", async () => void io.engine.close());
}
