import type { Person } from "../data/people";
import { keptFor } from "../state";
import type { Sku } from "./types";

export const favoritesOf = keptFor((_: Person) => new Set<Sku>());
