export function endWhenAsked(cleanUp?: () => void, signals?: NodeJS.Signals[]): () => void;
