import { spendEvenings } from "./shared/evenings";

/**
 * For other evenings run `SEEDS=7,8,9 npx vitest run --project journeys tests/eveningOnBadNetwork`.
 */
const seeds = String(process.env.SEEDS ?? 1).split(",");

for (const seed of seeds) spendEvenings(`a bad network, seed ${seed}`, { seed: Number(seed) });
