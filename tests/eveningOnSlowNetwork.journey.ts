import { spendEvenings } from "./shared/evenings";

spendEvenings("a slow network", { delayMs: 300 });
