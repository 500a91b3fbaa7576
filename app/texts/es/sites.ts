import { settings } from "@/config/settings";

// The web sites as texts name them: the bare domain, without a scheme.
export const loyaltySite = settings.loyaltyDomain;
export const shopSite = settings.bareOrigin.replace("https://", "");
