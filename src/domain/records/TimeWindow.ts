export type TimeWindow = { ts: number; minTs: number; maxTs: number };
