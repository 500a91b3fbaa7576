/**
 * The server for settings such as "/backend". Empty on phones, except in builds for the sandbox.
 */
export type ServerOrigin = string;
