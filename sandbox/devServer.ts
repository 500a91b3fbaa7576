import { request as ask, type Server } from "node:http";
import { connect } from "node:net";
import type { FastifyReply, FastifyRequest } from "fastify";

/** Passes requests and WebSockets for the app to its development server. */
export function devServer(address: string, server: Server) {
  const { host, hostname, port } = new URL(address);

  server.on("upgrade", (request, socket, head) => {
    if (request.url?.startsWith("/socket.io/")) return;
    const other = connect(Number(port), hostname, () => {
      const headers = Object.entries({ ...request.headers, host }).map(
        ([name, value]) => `${name}: ${value}`,
      );
      other.write(`GET ${request.url} HTTP/1.1\r\n${headers.join("\r\n")}\r\n\r\n`);
      other.write(head);
      socket.pipe(other).pipe(socket);
    });
    other.on("error", () => socket.destroy());
    socket.on("error", () => other.destroy());
  });

  return async ({ raw }: FastifyRequest, reply: FastifyReply) => {
    reply.hijack();
    const { method, url: path } = raw;
    const headers = { ...raw.headers, host };
    const passed = ask({ hostname, port, method, path, headers }, (answer) => {
      reply.raw.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(reply.raw);
    });
    passed.on("error", () => reply.raw.writeHead(502).end(`No answer from ${address}`));
    raw.pipe(passed);
    return reply;
  };
}
