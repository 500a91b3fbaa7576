/** The server behind settings such as "/backend". Phones have it only in builds for the sandbox. */
export type ServerOrigin = string;
