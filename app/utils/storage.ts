import { keyValueStore } from "@/platform/keyValueStore";

/** Returns null if the value is missing or can't be read. */
export async function load(key: string): Promise<unknown> {
  try {
    return JSON.parse((await keyValueStore.get(key)) ?? "null");
  } catch {
    return null;
  }
}

export async function save(key: string, value: unknown): Promise<boolean> {
  try {
    const text: string | undefined = JSON.stringify(value);
    return text !== undefined && (await saveString(key, text));
  } catch {
    return false;
  }
}

export async function loadString(key: string): Promise<string | null> {
  try {
    return await keyValueStore.get(key);
  } catch {
    return null;
  }
}

export async function saveString(key: string, text: string): Promise<boolean> {
  try {
    await keyValueStore.set(key, text);
    return true;
  } catch {
    return false;
  }
}

export async function remove(key: string): Promise<void> {
  try {
    await keyValueStore.remove(key);
  } catch {
    // The value stays. No caller could do anything about that.
  }
}

export async function clear(): Promise<void> {
  try {
    await keyValueStore.clear();
  } catch {
    // The values stay. No caller could do anything about that.
  }
}

async function setItemStorage(key: string, value: unknown): Promise<void> {
  try {
    await keyValueStore.set(key, JSON.stringify(value));
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    console.error(`NewAsyncStorage#setItem error: ${message}`);
  }
}

/** Rejects if the store can't be read. A text that is not JSON is returned as it is. */
async function getItemStorage(key: string): Promise<unknown> {
  const text = await keyValueStore.get(key);
  if (!text) return text;
  try {
    return JSON.parse(text);
  } catch {
    // The parser's message could quote the stored text, which may be personal.
    console.error(`NewAsyncStorage#getItem error deserializing JSON for key: ${key}`);
    return text;
  }
}

/** A stored false, 0 or "" is not removed. */
async function removeItemStorage(key: string): Promise<true> {
  if (await getItemStorage(key)) await remove(key);
  return true;
}

const asyncStorage = { setItemStorage, getItemStorage, removeItemStorage };

/** Uses no hooks, so thunks and plain functions may call this too. */
export function useAsyncStorage() {
  return asyncStorage;
}
