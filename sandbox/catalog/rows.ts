import type { Category } from "./types";
import { slugOf } from "./words";

/** One product of a department's table, with the options of its department and shelf. */
export interface Row {
  pack: string;
  brand: string;
  title: string;
  size: string;
  pesos: number;
  motif: string;
  /** The place among the best sellers of the shelf, from 0. */
  rank: number;
  /** A text of the department, which ends the description of each of its products. */
  advice: string;
  options: Record<string, string | undefined>;
  categories: [department: Category, shelf: Category];
}

const cellsOf = (line: string) => line.split("|").map((cell) => cell.trim());

function optionsOf(cell = ""): Row["options"] {
  const pairs = cell.split(" ").map((option) => option.replaceAll("_", " ").split("="));
  return Object.fromEntries(pairs.map(([name, value = ""]) => [name, value]));
}

/** Reads a department's table; `departments/index.ts` describes the format. */
export function rowsOf(table: string, position: number): Row[] {
  const [head = "", ...shelves] = table.trim().split("\n\n");
  const [name = "", options, advice = ""] = cellsOf(head);
  const { icon, ...ofDepartment } = optionsOf(options);
  const department = { id: String(position + 1), name, path: slugOf(name), icon };

  return shelves.flatMap((block, at) => {
    const [[name = "", ofShelf] = [], ...lines] = block.split("\n").map(cellsOf);
    const id = String((position + 1) * 100 + at + 1);
    const shelf = { id, name, path: `${department.path}/${slugOf(name)}` };
    const shared = { ...ofDepartment, ...optionsOf(ofShelf) };
    return lines.map(
      ([pack = "", brand = "", title = "", size = "", pesos, motif = "", own], rank) => ({
        pack,
        brand,
        title,
        size,
        pesos: Number(pesos),
        motif,
        rank,
        advice,
        options: { ...shared, ...optionsOf(own) },
        categories: [department, shelf],
      }),
    );
  });
}
