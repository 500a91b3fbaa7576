import { registerRoot } from "@/entry/registerRoot";
import { secureRandom } from "@/platform/secureRandom";

// Before anything that may draw a random number.
secureRandom.makeAvailable();
registerRoot();
