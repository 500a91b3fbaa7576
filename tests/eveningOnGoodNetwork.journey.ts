import { spendEvenings } from "./shared/evenings";

spendEvenings("a good network", {});
