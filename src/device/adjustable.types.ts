export interface Adjustable {
  label: string;
  value: number;
  onIncrement: () => void;
  onDecrement: () => void;
}
