/** The path of Chromium, or null when there is none. */
export function findChromium(): string | null;
/** Installs Chromium where that is possible; otherwise throws a sentence on how to get it. */
export function requireChromium(): string;
