import { registerRoot } from "@/entry/registerRoot";
import { fonts } from "@/platform/fonts";
import { secureRandom } from "@/platform/secureRandom";

// Before anything that may draw a random number.
secureRandom.makeAvailable();
fonts.register();
registerRoot();
