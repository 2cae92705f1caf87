export type Tip = { amount: number; currency: string };
