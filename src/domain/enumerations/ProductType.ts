/**
 * Products told apart by a lower-case name, administration among them.
 */
export const ProductType = {
  Kelmar: 'kelmar',
  Sorvil: 'sorvil',
  Plenro: 'plenro',
  Admin: 'admin',
  Vantor: 'vantor',
} as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];
