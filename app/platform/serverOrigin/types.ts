/** The server that a setting like "/backend" means. Phones know one in builds for the sandbox only. */
export type ServerOrigin = string;
