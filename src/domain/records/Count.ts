/** How many of one kind: riders of a type, or needs of a feature. */
export type Count<T> = { type: T; count: number };
