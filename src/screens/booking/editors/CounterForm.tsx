import { type PropsWithChildren, useState } from 'react';
import type { Count } from '@/domain/records/Count';
import { OptionCountersView } from '../options/OptionCountersView';

type Props<Type extends string> = PropsWithChildren<{
  title: string;
  /** What can be counted, in the order of the list. */
  types: readonly Type[];
  /** What was counted before. Types that aren't offered any more are dropped. */
  counts: readonly Count<Type>[];
  getLabel: (type: Type) => string;
  /** For all together. Absent or 0: no limit. */
  maxTotal?: number;
  buttonTitle: string;
  isConfirming?: boolean;
  /** Gets those of which there is at least one. */
  onSubmit: (counts: Count<Type>[]) => void;
}>;

/** Keeps the counts until the rider confirms them. */
export const CounterForm = <Type extends string>({
  types,
  counts,
  onSubmit,
  ...viewProps
}: Props<Type>) => {
  const [entries, setEntries] = useState(() =>
    [...new Set(types)].map((type) => ({
      type,
      count: counts.find((each) => each.type === type)?.count ?? 0,
    })),
  );

  const setCount = (changed: Type, count: number) =>
    setEntries((known) => known.map((each) => (each.type === changed ? { ...each, count } : each)));

  return (
    <OptionCountersView
      {...viewProps}
      types={entries.map(({ type }) => type)}
      counts={entries}
      onChange={setCount}
      onConfirm={() => onSubmit(entries.filter(({ count }) => count > 0))}
    />
  );
};
