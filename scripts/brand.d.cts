export interface Brand {
  displayName: string;
  configuration: Record<string, unknown>;
}

/** Where the chosen agency's builds lie. */
export function buildFolder(platform: 'web' | 'android'): string;
/** Throws a sentence that names what is wrong. */
export function readBrand(name?: string): Brand;
