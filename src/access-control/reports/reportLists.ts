import type { AllReportsModels } from './AllReportsModels';

/** The models of a report, in the order of its table. */
export const listModels = <Model extends AllReportsModels>(
  modelAndColumns: Record<Model, unknown>,
): readonly Model[] => Object.keys(modelAndColumns) as Model[];

/** The keys of all these columns, one model after another. */
export const listColumns = (columnsOfModels: Record<string, string>[]): readonly string[] =>
  columnsOfModels.flatMap((columns) => Object.values(columns));
