import { LanguageHelper } from '@/app/texts/LanguageHelper';
import type { Count } from '@/domain/records/Count';

type GetNoun<Type extends string> = (entry: Count<Type>) => string;

/** "2 Adults, 1 Child", as in a table. */
export const listCounts = <Type extends string>(
  counts: readonly Count<Type>[],
  getNoun: GetNoun<Type>,
): string => counts.map((entry) => `${entry.count} ${getNoun(entry)}`).join(', ');

/** "2 adults, 1 child", as in a sentence. */
export const tellCounts = <Type extends string>(
  counts: readonly Count<Type>[],
  getNoun: GetNoun<Type>,
): string =>
  counts
    .map((entry) =>
      LanguageHelper.getFormattedCount(
        LanguageHelper.getLocalizedNoun(getNoun(entry)),
        entry.count,
      ),
    )
    .join(', ');
