import { mixed, number, object } from 'yup';
import { RiderType } from '@/domain/enumerations/RiderType';

/** How many riders of one category travel. */
export const RiderTypeSchema = object({
  type: mixed<RiderType>().oneOf(Object.values(RiderType)).required(),
  count: number().required(),
}).strict();
