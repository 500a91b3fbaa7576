/**
 * The origin that is put before settings that are only a path, such as "/backend". Empty on phones,
 * except in builds for the sandbox.
 */
export type ServerOrigin = string;
