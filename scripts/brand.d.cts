export interface Brand {
  displayName: string;
  configuration: Record<string, unknown>;
}

export function brandFolder(name?: string): string;
export function brandName(): string;
export function brandNames(): string[];
/** What is wrong with an agency's settings, a sentence for each. */
export function findFaults(brand: object): string[];
/** Throws a sentence that names what is wrong. */
export function readBrand(name?: string): Brand;
