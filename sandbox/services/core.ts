import type { FastifyInstance } from "fastify";
import { scenario } from "../control";
import { homeFeatures, icons, menuFeatures, switchedOff } from "../data/features";
import { exactly, originOf } from "../http";

const flagsOff = scenario("flags-off");
const registerChatOff = scenario("register-chat-off");
const middlewareV1 = scenario("middleware-v1");
const forceUpdate = scenario("force-update");
const suggestUpdate = scenario("suggest-update");

function flag(section: string, name: string, enabled: boolean) {
  const isOff = flagsOff() || switchedOff().has(name);
  return { name, enabled: enabled && !isOff, section: { name: section } };
}

export function routes(app: FastifyInstance) {
  app.get("/backend/app/feature-flags", () => {
    const home = homeFeatures.map((name) =>
      flag("Home", name, !(name === "RegistroChatbot" && registerChatOff())),
    );
    const menu = menuFeatures.map((name) => flag("Menu", name, true));
    const featureFlags = [...home, ...menu, flag("Home", "MiddlewareV1", middlewareV1())];
    return { data: { icons, featureFlags } };
  });

  const query = exactly({ nativeVersion: "string", logicVersion: "string", platform: "string" });
  app.get("/backend/app/check_version", { schema: { querystring: query } }, (request) => ({
    forceUpdate: forceUpdate(),
    suggestUpdate: suggestUpdate(),
    urlUpdate: {
      ios: "itms-apps://apps.example/norvale",
      android: `${originOf(request)}/web/play/norvale`,
    },
  }));
}
