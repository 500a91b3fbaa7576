/** A shopping list. The first DNI is the administrator's; "✓ " marks an item as bought. */
export interface FirstList {
  name: string;
  dnis: string[];
  items: string[];
}

export const firstLists: FirstList[] = [
  {
    name: "Compra del mes",
    dnis: ["30111222", "25666777"],
    items: [
      "Yerba mate 1 kg",
      "Leche descremada x 6",
      "✓ Fideos tirabuzón",
      "Dulce de leche",
      "✓ Papel higiénico",
      "Tapas de empanadas, las de horno",
      "Queso cremoso",
    ],
  },
  {
    name: "Asado del domingo",
    dnis: ["25666777", "30111222"],
    items: ["✓ Vacío, 2 kg", "✓ Chorizos", "✓ Carbón", "✓ Provoleta"],
  },
];
